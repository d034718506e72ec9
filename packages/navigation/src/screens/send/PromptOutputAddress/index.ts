export { LargePromptOutputAddressBinding } from "./LargePromptOutputAddressBinding";
export { PromptOutputAddressBinding } from "./PromptOutputAddressBinding";
