import type { PhoneScreenProps } from "../../../helpers";
import { PromptCommissionForSendingContainer } from "./PromptCommissionForSendingContainer";

export function PromptCommissionForSendingBinding(screen: PhoneScreenProps<"PromptCommissionForSending">) {
  return <PromptCommissionForSendingContainer screen={screen} />;
}
