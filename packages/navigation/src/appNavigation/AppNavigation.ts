import type { ScreenName, ScreenParams } from "core";

/** The parameters of a screen, as an argument after its name. Optional if the screen doesn't require any. */
type ParamsOf<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

/** Opens other screens and goes back, in both layouts. */
export interface AppNavigation {
  /**
   * Opens a screen. The phone shows it on top of the current one, or switches to it if it's a tab. The wide layout
   * switches to it if it's a page, and otherwise shows it in a card or a modal.
   */
  open<Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>): void;
  /** Opens another screen in place of this one. */
  replace<Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>): void;
  /**
   * Returns to the previous screen or, in a card, to the previous step. If there is no previous screen, for example
   * because a link has opened this one, the route of this screen defines which screen to open instead.
   */
  back(): void;
  /**
   * Returns to the screen with this name, or opens it if it isn't open. On the phone, a screen that is opened this way
   * replaces all others, and its back button leads to the settings menu that it belongs to, or to the tabs.
   */
  backTo(name: ScreenName): void;
  /**
   * Returns to a form and changes some of its parameters, for example to the value that the user has picked. If the
   * form isn't open, it opens in place of the current screen.
   */
  backWith<Name extends ScreenName>(name: Name, picked: Partial<ScreenParams[Name]>): void;
  /** Returns to the tabs on the phone, and to the wallet list in the wide layout. */
  home(): void;
  /** Closes this step, even if another screen covers it. */
  closeStep(): void;
  /**
   * Changes some parameters in this screen's route. The screen still has them when it is mounted again, for example
   * after a change of layout.
   */
  saveInRoute(typed: object): void;
}
