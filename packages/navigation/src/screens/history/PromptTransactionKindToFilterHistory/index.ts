export { PromptTransactionKindToFilterHistoryBinding } from "./PromptTransactionKindToFilterHistoryBinding";
