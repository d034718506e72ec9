export { LargePromptDateOfHistoryPeriodBinding } from "./LargePromptDateOfHistoryPeriodBinding";
export { PromptDateOfHistoryPeriodBinding } from "./PromptDateOfHistoryPeriodBinding";
