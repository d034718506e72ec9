import type { Root, TextKey } from "core";
import type { ComponentType } from "react";
import type { NavigationBarConfiguration } from "ui";
import type { Icon } from "ui/icons";
import type { RouteText } from "../appNavigation";

/** A screen of the phone's stack. */
export interface PhoneRoute {
  component: ComponentType<never>;
  /** The screens below a modal stay visible. */
  isModal?: boolean;
  /** Shows at once, without a transition. */
  isInstant?: true;
  /** Ends above the device's lower edge. */
  isPadded?: true;
  /** The title of the page in a browser, and of the bar over the screen. */
  title?: RouteText;
  /** The bar over the screen, if it has one. */
  header?: PhoneHeader;
}

export interface PhoneHeader extends Omit<NavigationBarConfiguration, "title" | "screenTitle"> {
  /** Stands in the place of the screen's own title. */
  title?: RouteText;
  /** What the app knows of the place, as long as it knows it. Observable. */
  getTitle?(root: Root, params: never): string | undefined;
}

/** A main screen, with its button in the tab bar. */
export interface PhoneTab {
  component: ComponentType<never>;
  Icon: Icon;
  /** Without it the button shows the name of the screen. */
  label?: TextKey;
  /** The title of the page in a browser. */
  title?: RouteText;
  initialParams?: object;
  /** For a tab that is not always there. Observable. */
  isShown?(root: Root): boolean;
}
