export { BarFocus, ScreenFocus } from "./ScreenFocus";
