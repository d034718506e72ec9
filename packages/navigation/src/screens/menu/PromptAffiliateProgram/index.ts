export { AffiliateProgramBinding } from "./AffiliateProgramBinding";
export { ListAffiliateSettingsBinding } from "./ListAffiliateSettingsBinding";
