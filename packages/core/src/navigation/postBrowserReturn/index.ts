export { MobilePostBrowserReturnService } from "./MobilePostBrowserReturnService";
