export { AuthNavigationRoot } from "./AuthNavigationRoot";
