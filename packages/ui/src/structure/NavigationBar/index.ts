export { BackButton } from "./BackButton";
export { ANIMATION_ENABLED, DEFAULT_ROUTE_NAME } from "./constants";
export { createNavigationBar, type NavigationBarConfiguration } from "./createNavigationBar";
export { NavigationBar, type NavigationBarProps } from "./NavigationBar";
