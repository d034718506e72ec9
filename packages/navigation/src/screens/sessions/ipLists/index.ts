export {
  ListAllowedIpsBinding,
  ListBlockedIpsBinding,
  PromptAddIpBinding,
  PromptOtpToAddIpBinding,
  PromptOtpToClearAllowedListBinding,
  PromptOtpToDeleteIpBinding,
  PromptOtpToUpdateIpBinding,
  PromptToClearAllowedListBinding,
  PromptToDeleteIpBinding,
  PromptUpdateIpBinding,
} from "./bindings";
export { IpListStep } from "./IpListStep";
export { IpSettingsKeeper } from "./useIpSettings";
