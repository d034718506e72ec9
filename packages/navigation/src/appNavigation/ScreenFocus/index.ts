export { HeaderWithInitialFocus, ScreenFocus } from "./ScreenFocus";
