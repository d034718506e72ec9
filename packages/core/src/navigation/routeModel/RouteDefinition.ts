import type { Path } from "common";
import type { Param } from "./routeParams";

/** All that the app knows of one route. `Open` are the screens that a link may open as they are. */
export interface RouteDefinition<Name = string, Open = Name> {
  /** The stored value, where it differs from the name of the constant. */
  kind?: string;
  /** Its name in the navigators. */
  screen?: string;
  /** The first segment of its path. */
  segment?: string;
  /**
   * What a link from outside opens in its place. Whoever wrote the link may be an attacker, and some steps ask for a code,
   * a finger or a yes without a word on what it confirms, look like the lock of the app, or show what the app has handed
   * on as true: an address as the user's own, money as sent, the terms of an exchange. Others begin with the values of a
   * security setting. The step before asks or checks, and the history shows what the server knows.
   */
  linkOpens?: Open;
  /** No advert covers it: one would come between users and their money. */
  withoutAds?: true;
  /** Trouble of the network that its `addressNetwork` names shows over it. */
  withNetworkWarning?: true;
  /** Out of reach while debugging is off. */
  developerOnly?: true;
  /**
   * What comes in its place when the user goes back from it and a link opened it alone. Without it: the page whose card
   * shows it in the wide layout, or else the wallets.
   */
  below?: Below<Name> | { phone: Below<Name>; wide: Below<Name> };
  params?: Readonly<Record<string, Param<unknown>>>;
  /** In place of `params`, where the segments depend on each other. */
  places?: {
    read(path: Path): object | undefined;
    write(params: object): string[];
  };
  /** Its form on the phone takes its values as `state`. */
  isPhoneForm?: true;
  /** The screen lies over others, and its path brings theirs along. */
  chain?: "always" | "onReading";
  /** Its position in the phone's tab bar. */
  phoneTab?: number;
  /** What shows it in the wide layout. Without it: a page of its own. */
  wide?: WideRole;
}

type Below<Name> = Name | ((params: Record<string, unknown>) => Name);

/** A step that asks for a code: no link leads straight to it, and no advert covers it. */
type CodeStep<Name, Open> = RouteDefinition<Name, Open> & { linkOpens: Open; withoutAds: true };

export interface RouteTable<Name = string, Open = Name> {
  readonly [name: string]: RouteDefinition<Name, Open>;
  readonly [name: `PROMPT_OTP_TO_${string}`]: CodeStep<Name, Open>;
}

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
