export { ScreenFocus } from "./ScreenFocus";
