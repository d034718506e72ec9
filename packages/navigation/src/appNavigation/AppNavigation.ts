import type { ScreenName, ScreenParams } from "core";

/** The arguments that follow a screen's name: its parameters. They can be left out if the screen doesn't need any. */
type ParamsOf<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

/** Opens other screens and goes back, in the same way for both layouts. */
export interface AppNavigation {
  /** Opens a screen on top of the current one, or switches to a main screen. */
  open<Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>): void;
  /** Opens another screen in place of this one, so that the back button skips this one. */
  replace<Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>): void;
  /**
   * Returns to the previous screen. If there is no previous screen because a link has opened this one, the route of
   * this screen defines which screen to open instead.
   */
  back(): void;
  /**
   * Returns to an earlier screen and closes all screens that were opened since then. If the earlier screen isn't open,
   * this opens it. If the screen belongs to a settings menu, it opens on top of that menu.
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
