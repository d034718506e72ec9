import type { Path } from "common";
import type { Param } from "./routeParams";

/** Describes a route. `Open` lists the screens that a link from outside may open directly. */
export interface RouteDefinition<Name = string, Open = Name> {
  /** The value of the route's `RouteKind` constant, if it differs from the constant's name. */
  kind?: string;
  /** The screen's name in the navigators. */
  screen?: string;
  /** The first segment of the route's path. */
  segment?: string;
  /**
   * The screen that a link from outside opens instead, because an attacker may have written the link. Set this for
   * screens that
   * - ask for a confirmation, a PIN or a one-time code without saying exactly what it is for,
   * - remove a protection of the account, or
   * - show details from the link as if they were true, for example that an address belongs to the user, that money has
   *   been sent, or what an exchange costs.
   *
   * Choose an earlier step that checks the parameters or lets the user decide whether to continue. If the payment has
   * already been created, choose the history, which shows what the server knows.
   */
  linkOpens?: Open;
  /** Prevents adverts from covering the screen. */
  withoutAds?: true;
  /** Shows a warning on top of the screen if the network in its `addressNetwork` parameter has problems. */
  withNetworkWarning?: true;
  /** Links can only open the screen while debugging is on. */
  developerOnly?: true;
  /**
   * The screen that the back button opens if there is no previous screen, for example after a link has opened this one.
   * The default is the page that contains the screen's card in the wide layout, or the wallet list for screens without
   * a card.
   *
   * Cards of the wide layout don't remember their previous steps, so their back button always uses this value. If the
   * screen that is set here isn't a step of the same card, the button opens the card's first view.
   */
  below?: Below<Name> | { phone: Below<Name>; wide: Below<Name> };
  /**
   * If a link starts the app with this screen, the screen in `below` opens behind it. Set this for the phone's sheets,
   * because the screen behind a sheet stays visible.
   */
  needsScreenBehind?: true;
  params?: Readonly<Record<string, Param<unknown>>>;
  /** Replaces `params` if the meaning of a path segment depends on the other segments. */
  places?: {
    read(path: Path): object | undefined;
    write(params: object): string[];
  };
  /** On the phone, the values of this form are in the route's `state` instead of its `params`. */
  isPhoneForm?: true;
  /**
   * For screens that open on top of others. Their path can contain the path of the previous screen in a "chain"
   * parameter. With "onReading", the app only reads this parameter. With "always", it also writes it.
   */
  chain?: "always" | "onReading";
  /**
   * Makes the screen one of the phone's tabs. The number is the tab's position in the navigation state. The tab bar
   * shows its buttons in the order of `phoneTabs` in the package "navigation".
   */
  phoneTab?: number;
  /** The part of the wide layout that shows the screen. The default is a page of its own. */
  wide?: WideLayoutRole;
}

type Below<Name> = Name | ((params: Record<string, unknown>) => Name);

/** A step that asks for a one-time code. Links can't open it, and adverts can't cover it. */
type CodeStep<Name, Open> = RouteDefinition<Name, Open> & { linkOpens: Open; withoutAds: true };

export interface RouteTable<Name = string, Open = Name> {
  readonly [name: string]: RouteDefinition<Name, Open>;
  readonly [name: `PROMPT_OTP_TO_${string}`]: CodeStep<Name, Open>;
}

export type WideLayoutRole =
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
