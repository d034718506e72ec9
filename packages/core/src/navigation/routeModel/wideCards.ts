import { ProfileCard, SecuritySettingsCard } from "./largeNavigator";
import { definitions, type RouteKind, type ScreenName } from "./Route";
import type { WideRole } from "./RouteDefinition";
import { nameToKindMap } from "./screenNames";

/** A card of a wide page. It shows the step that the page's route holds in that parameter. */
export interface WideCard {
  page: ScreenName;
  step: string;
  focusedCard?: ProfileCard | SecuritySettingsCard;
}

const VERIFICATION = {
  page: "ShowProfile",
  step: "focusedVerification",
  focusedCard: ProfileCard.Verification,
} as const;
const LIMIT = { page: "ListLimits", step: "focusedSelectedLimit" } as const;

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
export function getWideCard(name: ScreenName): WideCard | undefined {
  return getCard(definitions.get(nameToKindMap[name])?.wide);
}

function getCard(role: WideRole | undefined): WideCard | undefined {
  const cards: Partial<Record<WideRole, WideCard>> = wideCards;
  return role && cards[role];
}

/** Where the way back of a route leads that has nothing below it. */
export function getBelow(kind: RouteKind | undefined, layout: "phone" | "wide", params?: object): ScreenName {
  const { below: entry, wide } = (kind && definitions.get(kind)) ?? {};
  const below = typeof entry === "object" ? entry[layout] : entry;
  return typeof below === "function" ? below({ ...params }) : (below ?? getCard(wide)?.page ?? "ListWallets");
}
