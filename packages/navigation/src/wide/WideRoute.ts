import type { Root } from "core";
import type { ComponentType } from "react";
import type { RouteText } from "../appNavigation";

/** A page of the wide layout, which shows one at a time. */
export interface WidePage {
  component: ComponentType<never>;
  /** The title of the page in a browser. */
  title?: RouteText;
  /** It stands under the bar of the settings, in place of beside the wallets. */
  isSettings?: true;
  /** For a page that is not always there. Observable. */
  isShown?(root: Root): boolean;
}

/** Lies over the page that opened it, which stays visible. */
export interface WideModal {
  component: ComponentType<never>;
  title?: RouteText;
  /** Shows at once, without a transition. */
  isInstant?: true;
}
