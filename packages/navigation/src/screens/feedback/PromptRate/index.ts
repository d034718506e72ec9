export { PromptRateBinding } from "./PromptRateBinding";
