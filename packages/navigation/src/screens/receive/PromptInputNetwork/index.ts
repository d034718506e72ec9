export { PromptInputNetworkBinding } from "./PromptInputNetworkBinding";
