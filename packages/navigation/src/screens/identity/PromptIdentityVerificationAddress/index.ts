export { PromptToSelectVerificationCountryBinding } from "./PromptToSelectVerificationCountryBinding";
