import { definitions, type Route, type RouteKind, type ScreenName } from "./Route";
import type { WideLayoutRole } from "./RouteDefinition";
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

/**
 * A card on one of the wide layout's pages. `step` is the page's parameter that contains the current step of the card.
 */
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

/**
 * The parameters of a page in the wide layout that say which popup is open in the header, and which step each card
 * shows.
 */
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

/**
 * The order matters if several cards of a page show a step and the layout changes to the phone's. The step of the first
 * card is then on top of the others.
 */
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
} as const satisfies Partial<Record<WideLayoutRole, WideCard>>;

export type WideCardName = keyof typeof wideCards;

/** Returns the card that shows a phone screen as one of its steps. */
export function getWideCardOfScreen(name: ScreenName): WideCard | undefined {
  return getWideCardOfRoute(nameToKindMap[name]);
}

export function getWideCardOfRoute(kind: RouteKind | undefined): WideCard | undefined {
  const cards: Partial<Record<WideLayoutRole, WideCard>> = wideCards;
  const role = kind && definitions.get(kind)?.wide;
  return role && cards[role];
}

/** Returns the cards of a page, in the order of `wideCards`. */
export function getWideCardsOfPage(page: string): WideCard[] {
  return [...new Set<WideCard>(Object.values(wideCards))].filter((card) => card.page === page);
}
