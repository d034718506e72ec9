export { SmallNavigationRoot } from "./SmallNavigationRoot";
