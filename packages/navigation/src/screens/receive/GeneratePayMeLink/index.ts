export { GeneratePayMeLinkBinding } from "./GeneratePayMeLinkBinding";
export { LargeGeneratePayMeLinkBinding } from "./LargeGeneratePayMeLinkBinding";
