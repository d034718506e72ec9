export { LanguageChoice, ThemeChoice } from "./choices";
export { HeaderFrame } from "./HeaderFrame";
export { HeaderIconButton } from "./HeaderIconButton";
export { HeaderModals } from "./HeaderModals";
export { JoiningStrip } from "./JoiningStrip";
export { MainHeader } from "./MainHeader";
export { Overlay } from "./Overlay";
export { useIsHeaderModalsFocused } from "./useIsHeaderModalsFocused";
export { type HeaderProps, useScreenHeaderWideProps } from "./useScreenHeaderWideProps";
