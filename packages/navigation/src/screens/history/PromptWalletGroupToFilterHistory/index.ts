export { PromptWalletGroupToFilterHistoryContainer } from "./PromptWalletGroupToFilterHistoryContainer";
