export {
  ipListSteps,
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
} from "./ipListBindings";
