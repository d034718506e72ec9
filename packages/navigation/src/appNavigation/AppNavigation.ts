import type { ScreenName, ScreenParams } from "core";

/** A screen that needs no parameters opens without them. */
type ParamsOf<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

/** The ways on and back from a screen. */
export interface AppNavigation {
  /** Over this screen, or to a main one. */
  open<Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>): void;
  /** In the place of this screen: the way back doesn't lead over it. */
  replace<Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>): void;
  /** To the screen below. Where a link opened this one alone, the table of routes knows it. */
  back(): void;
  /** To an earlier screen: all since then is done. Where it was not open it opens, with its menu below it. */
  backTo(name: ScreenName): void;
  /**
   * Hands what the user picked to the form that asked for it, which keeps its other parameters. Where there is no form
   * it opens in the place of this screen.
   */
  backWith<Name extends ScreenName>(name: Name, picked: Partial<ScreenParams[Name]>): void;
  /** To the main screens. */
  home(): void;
  /** The step is over, also where another screen has covered it: no way back leads there. */
  end(): void;
  /** Writes into the route what the screen is to begin with in the other layout. */
  keep(typed: object): void;
}
