import type { PhoneScreenProps } from "../../../way";
import { PromptCommissionForSendingContainer } from "./PromptCommissionForSendingContainer";

export function PromptCommissionForSendingBinding(screen: PhoneScreenProps<"PromptCommissionForSending">) {
  return <PromptCommissionForSendingContainer screen={screen} />;
}
