import type { ScreenName, ScreenParams } from "core";

/** The parameters of a screen, as an argument after its name. Optional if the screen doesn't require any. */
type ParamsOf<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

/** Opens other screens and goes back, in both layouts. */
export interface AppNavigation {
  /**
   * Opens a screen on top of the current one. If the screen is a tab on the phone, or a page or part of a card in the
   * wide layout, the app switches to it instead.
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
   * Returns to the screen with this name, or opens it if it isn't open. In the second case, the phone closes all other
   * screens. If the screen belongs to a settings menu, the phone also opens the menu underneath it.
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
