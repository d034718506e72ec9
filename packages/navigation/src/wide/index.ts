export { LargeNavigationRoot } from "./LargeNavigationRoot";
