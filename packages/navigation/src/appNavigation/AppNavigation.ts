import type { ScreenName, ScreenParams } from "core";

/** The arguments that follow a screen's name: its parameters. They can be left out if the screen doesn't need any. */
type ParamsOf<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

/** Opens other screens and goes back, in the same way for both layouts. */
export interface AppNavigation {
  /** Opens a screen on top of the current one, or switches to a main screen. */
  open<Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>): void;
  /** Replaces this screen, so that the back button skips it. */
  replace<Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>): void;
  /**
   * Returns to the previous screen. If a link has opened only this screen, its route defines which screen to return to.
   */
  back(): void;
  /**
   * Returns to an earlier screen and closes all screens that were opened since then. If the earlier screen isn't open,
   * this opens it on top of its settings menu, if it has one.
   */
  backTo(name: ScreenName): void;
  /**
   * Returns to the form that asked the user to pick something, and passes it the picked value. The form keeps its other
   * parameters. If the form isn't open, it opens in place of the current screen.
   */
  backWith<Name extends ScreenName>(name: Name, picked: Partial<ScreenParams[Name]>): void;
  /** Returns to the phone's tabs, or to the wallet list of the wide layout. */
  home(): void;
  /** Closes this step, even if another screen covers it. The back button then skips the closed step. */
  end(): void;
  /**
   * Saves the user's input in the route, so that the screen can restore the input when it is mounted again, for example
   * after a change of layout.
   */
  keep(typed: object): void;
}
