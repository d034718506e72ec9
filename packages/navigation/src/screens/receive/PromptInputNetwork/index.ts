export { LargePromptInputNetworkBinding } from "./LargePromptInputNetworkBinding";
export { PromptInputNetworkBinding } from "./PromptInputNetworkBinding";
