export { ListPersonalDataBinding } from "./ListPersonalData";
export { PromptToSelectVerificationCountryBinding } from "./PromptIdentityVerificationAddress";
export { PromptNameAndBirthdateBinding } from "./PromptNameAndBirthdate";
export { PromptResidentialAddressBinding } from "./PromptResidentialAddress";
