export { HeaderWithInitialFocus, ScreenWithInitialFocus } from "./ScreenWithInitialFocus";
