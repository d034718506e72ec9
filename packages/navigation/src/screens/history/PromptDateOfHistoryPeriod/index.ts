export { PromptDateOfHistoryPeriodBinding } from "./PromptDateOfHistoryPeriodBinding";
