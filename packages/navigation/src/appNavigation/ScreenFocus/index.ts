export { HeaderFocus, ScreenFocus } from "./ScreenFocus";
