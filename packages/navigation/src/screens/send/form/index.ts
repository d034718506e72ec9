export { FreeSendingSwitch } from "./CommissionSwitcher";
export { FeeControls } from "./FeeControls";
export { FeeSelector } from "./FeeSelector";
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
export { useWithdrawalStep } from "./useWithdrawalStep";
