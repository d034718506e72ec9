export { HeaderFrame } from "./HeaderFrame";
export { HeaderIconButton } from "./HeaderIconButton";
export { HeaderModals } from "./HeaderModals";
export { MainHeader } from "./MainHeader";
export { Overlay } from "./Overlay";
export { PopupConnector } from "./PopupConnector";
export { LanguagePicker, ThemePicker } from "./themeAndLanguagePickers";
export { useIsHeaderModalsFocused } from "./useIsHeaderModalsFocused";
export { type HeaderProps, useScreenHeaderWideProps } from "./useScreenHeaderWideProps";
