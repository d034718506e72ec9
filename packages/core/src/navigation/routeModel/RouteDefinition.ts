import type { Path } from "common";
import type { Param } from "./routeParams";

/** All that the app knows of one route. */
export interface RouteDefinition<Name = string> {
  /** The stored value, where it differs from the name of the constant. */
  kind?: string;
  /** Its name in the navigators. */
  screen?: string;
  /** The first segment of its path. */
  segment?: string;
  params?: Readonly<Record<string, Param<unknown>>>;
  /** In place of `params`, where the segments depend on each other. */
  places?: {
    read(path: Path): object | undefined;
    write(params: object): string[];
  };
  /** The screen lies over others, and its path brings theirs along. */
  chain?: "always" | "onReading";
  /** Its position in the phone's tab bar. */
  phoneTab?: number;
  /**
   * What comes in its place when the user goes back from it and a link opened it alone. Without it: the page whose card
   * shows it in the wide layout, or else the wallets.
   */
  below?: Below<Name> | { phone: Below<Name>; wide: Below<Name> };
  /** Its form on the phone takes its values as `state`. */
  isPhoneForm?: true;
  /** What shows it in the wide layout. Without it: a page of its own. */
  wide?: WideRole;
  /**
   * What a link from outside opens in its place: for steps that ask for a code, a finger or a yes without a word on what it
   * confirms, or show as true what the app has handed on.
   */
  linkOpens?: Name;
  /** An advert would come between users and their money. */
  withoutAds?: true;
  /** Out of reach while debugging is off. */
  developerOnly?: true;
}

type Below<Name> = Name | ((params: Record<string, unknown>) => Name);

export type RouteTable<Name = string> = Readonly<Record<string, RouteDefinition<Name>>>;

export type WideRole =
  | "modal"
  | "menuHeader"
  | "settingsHeader"
  | "profileDetails"
  | "profileVerification"
  | "profileBaseCurrency"
  | "profileCountry"
  | "securityTwoFa"
  | "securityPin"
  | "securitySessions"
  | "limit"
  | "limitCode"
  | "nothing";
