export { LargePromptAddressFormatBinding } from "./LargePromptAddressFormatBinding";
export { PromptAddressFormatBinding } from "./PromptAddressFormatBinding";
