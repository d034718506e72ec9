export { PromptPeriodToFilterHistoryBinding } from "./PromptPeriodToFilterHistoryBinding";
