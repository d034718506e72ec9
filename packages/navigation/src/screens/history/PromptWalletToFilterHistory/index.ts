export { PromptWalletToFilterHistoryBinding } from "./PromptWalletToFilterHistoryBinding";
