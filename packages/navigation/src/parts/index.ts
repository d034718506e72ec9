export { ConfirmationPrompt } from "./ConfirmationPrompt";
export * from "./CryptoSuccess";
export * from "./camera";
export * from "./changeWithTwoFa";
export { createHeaderHelpButton } from "./createHeaderHelpButton";
export * from "./currencyPicker";
export { CodeDetails, DetailsBox, DetailsRow, DetailsRows } from "./DetailsRow";
export { EmptyWalletList } from "./EmptyWalletList";
export {
  createAddress,
  getDefaultDepositNetwork,
  getOrCreateAddress,
  prepareReceiveParams,
  type ReceiveParams,
} from "./getOrCreateAddress";
export * from "./history";
export * from "./networkSelection";
export { type SettingsRow, SettingsRows } from "./SettingsRows";
export { splitAddressForEmphasis } from "./splitAddressForEmphasis";
export { TelegramWidget } from "./TelegramWidget";
export { ThemeSelect } from "./ThemeSelect";
export { useCopyAndShare } from "./useCopyAndShare";
export { useCopyToClipboard } from "./useCopyToClipboard";
export { useMenuActions } from "./useMenuActions";
export { useOneTaskAtATime } from "./useOneTaskAtATime";
export { VerificationHelpButton } from "./VerificationHelpButton";
export { WalletSummary } from "./WalletSummary";
export { YesNoQuestion } from "./YesNoQuestion";
