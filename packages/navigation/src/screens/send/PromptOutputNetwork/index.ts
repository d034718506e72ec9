export { LargePromptOutputNetworkBinding } from "./LargePromptOutputNetworkBinding";
export { PromptOutputNetworkBinding } from "./PromptOutputNetworkBinding";
