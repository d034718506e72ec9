export { PromptResidentialAddressBinding } from "./PromptResidentialAddressBinding";
