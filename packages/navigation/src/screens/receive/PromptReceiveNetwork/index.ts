export { LargePromptReceiveNetworkBinding } from "./LargePromptReceiveNetworkBinding";
export { PromptReceiveNetworkBinding } from "./PromptReceiveNetworkBinding";
