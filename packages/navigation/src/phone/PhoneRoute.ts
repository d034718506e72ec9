import type { Root, TextKey } from "core";
import type { ComponentType } from "react";
import type { NavigationBarConfiguration } from "ui";
import type { Icon } from "ui/icons";
import type { ScreenTitle } from "../appNavigation";

/** A screen of the phone's stack. */
export interface PhoneRoute {
  component: ComponentType<never>;
  /** Whether this is a modal, which leaves the previous screen visible. */
  isModal?: boolean;
  /** Appears immediately, without a transition. */
  isInstant?: true;
  /** Adds padding at the bottom, so that the system's navigation buttons don't cover the screen. */
  isPadded?: true;
  /** The page title in browsers. It's also the title in the navigation bar, unless `header` contains another title. */
  title?: ScreenTitle;
  /** The navigation bar, if the screen has one. */
  header?: PhoneHeader;
}

export interface PhoneHeader extends Omit<NavigationBarConfiguration, "title" | "screenTitle"> {
  /** Shown in the navigation bar instead of the `title` of the route. */
  title?: ScreenTitle;
  /**
   * Returns a title from the app's data, such as the currency of a wallet. Until the data has been loaded, the bar
   * shows its fixed title. Observable.
   */
  getTitle?(root: Root, params: never): string | undefined;
}

/** A main screen, with its button in the tab bar. */
export interface PhoneTab {
  component: ComponentType<never>;
  Icon: Icon;
  /** The text of the button. If it's missing, the button shows `title` or the name of the screen. */
  label?: TextKey;
  /** The page title in browsers. */
  title?: ScreenTitle;
  initialParams?: object;
  /** Whether the tab exists at the moment. Without this function, it always does. Observable. */
  isAvailable?(root: Root): boolean;
  /**
   * Whether the tab bar has a button for this tab. Without this function, it always does. Links can still open a tab
   * whose button is hidden. Observable.
   */
  hasButton?(root: Root): boolean;
}
