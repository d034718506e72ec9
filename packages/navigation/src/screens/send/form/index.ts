export { CommissionSwitch, CommissionSwitcher } from "./CommissionSwitcher";
export { FeeChoice } from "./FeeChoice";
export {
  type ConfirmationParams,
  PromptOutputAddressBindingState,
  type SendRouteParams,
} from "./PromptOutputAddressBindingState";
export { SendAddressInput } from "./SendAddressInput";
export { SendAmountInput } from "./SendAmountInput";
export { LgSendCommentInput, SendCommentInput } from "./SendCommentInput";
export { usePromptOutputAddressBindingState } from "./usePromptOutputAddressBindingState";
export { useSendErrors } from "./useSendErrors";
