import { definitions, type Route, type RouteKind, type ScreenName } from "./Route";
import type { WideRole } from "./RouteDefinition";
import { nameToKindMap } from "./screenNames";

export enum ProfileCard {
  Details,
  Verification,
  BaseCurrency,
}

export enum SecuritySettingsCard {
  TwoFa,
  Pin,
  Sessions,
}

/** A card of a wide page. It shows the step that the page's route holds in that parameter. */
export interface WideCard {
  page: ScreenName;
  step: CardParam;
  focusedCard?: ProfileCard | SecuritySettingsCard;
}

type CardParam =
  | "focusedDetails"
  | "focusedVerification"
  | "focusedBaseCurrency"
  | "focusedTwoFa"
  | "focusedPin"
  | "focusedSessions"
  | "focusedSelectedLimit";

/** What the pages of the wide layout show besides themselves: a popup of the header, steps in their cards. */
export type FocusedParams = { [Param in CardParam | "focusedHeader"]?: Route } & Pick<
  WideCard,
  "focusedCard"
>;

const VERIFICATION = {
  page: "ShowProfile",
  step: "focusedVerification",
  focusedCard: ProfileCard.Verification,
} as const;
const LIMIT = { page: "ListLimits", step: "focusedSelectedLimit" } as const;

/** On the phone the steps of a page's first card lie over those of the others. */
export const wideCards = {
  profileDetails: { page: "ShowProfile", step: "focusedDetails", focusedCard: ProfileCard.Details },
  profileVerification: VERIFICATION,
  profileCountry: VERIFICATION,
  profileBaseCurrency: {
    page: "ShowProfile",
    step: "focusedBaseCurrency",
    focusedCard: ProfileCard.BaseCurrency,
  },
  securityTwoFa: {
    page: "ListSecuritySettings",
    step: "focusedTwoFa",
    focusedCard: SecuritySettingsCard.TwoFa,
  },
  securityPin: { page: "ListSecuritySettings", step: "focusedPin", focusedCard: SecuritySettingsCard.Pin },
  securitySessions: {
    page: "ListSecuritySettings",
    step: "focusedSessions",
    focusedCard: SecuritySettingsCard.Sessions,
  },
  limit: LIMIT,
  limitCode: LIMIT,
} as const satisfies Partial<Record<WideRole, WideCard>>;

export type WideCardName = keyof typeof wideCards;

/** The card that shows a screen of the phone as its step. */
export function getWideCardOfScreen(name: ScreenName): WideCard | undefined {
  return getWideCardOfRoute(nameToKindMap[name]);
}

export function getWideCardOfRoute(kind: RouteKind | undefined): WideCard | undefined {
  const cards: Partial<Record<WideRole, WideCard>> = wideCards;
  const role = kind && definitions.get(kind)?.wide;
  return role && cards[role];
}

/** The cards of a page, in the order of the table. */
export function getWideCardsOfPage(page: string): WideCard[] {
  return [...new Set<WideCard>(Object.values(wideCards))].filter((card) => card.page === page);
}

/** Where the way back of a route leads that has nothing below it. */
export function getScreenBelow(
  kind: RouteKind | undefined,
  layout: "phone" | "wide",
  params?: object,
): ScreenName {
  const entry = kind && definitions.get(kind)?.below;
  const below = typeof entry === "object" ? entry[layout] : entry;
  return typeof below === "function"
    ? below({ ...params })
    : (below ?? getWideCardOfRoute(kind)?.page ?? "ListWallets");
}
