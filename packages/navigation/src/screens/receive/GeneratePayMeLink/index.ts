export { GeneratePayMeLinkBinding } from "./GeneratePayMeLinkBinding";
