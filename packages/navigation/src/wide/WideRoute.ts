import type { Root } from "core";
import type { ComponentType } from "react";
import type { ScreenTitle } from "../appNavigation";

/** A page of the wide layout. Only one page is visible at a time. */
export interface WidePage {
  component: ComponentType<never>;
  /** The page title in browsers. */
  title?: ScreenTitle;
  /** Whether the page is shown below the settings bar instead of next to the wallets. */
  isSettings?: true;
  /** Whether the page is currently available. Without this function, the page is always available. Observable. */
  isShown?(root: Root): boolean;
}

/** A screen that opens on top of the current page without replacing it. */
export interface WideModal {
  component: ComponentType<never>;
  title?: ScreenTitle;
  /** Appears immediately, without a transition. */
  isInstant?: true;
}
