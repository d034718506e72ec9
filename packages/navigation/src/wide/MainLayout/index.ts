export { MainLayoutContainer } from "./MainLayoutContainer";
