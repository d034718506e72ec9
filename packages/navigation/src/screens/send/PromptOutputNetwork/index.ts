export { PromptOutputNetworkBinding } from "./PromptOutputNetworkBinding";
