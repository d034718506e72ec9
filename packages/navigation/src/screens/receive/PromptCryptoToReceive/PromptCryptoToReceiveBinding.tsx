import { observer } from "mobx-react-lite";
import type { PhoneTabProps, WidePageProps } from "../../../way";
import { SelectionForReceiveScreen } from "./SelectionForReceiveScreen";
import { usePromptCryptoToReceiveContainer } from "./usePromptCryptoToReceiveContainer";

export const PromptCryptoToReceiveBinding = observer(function PromptCryptoToReceiveBinding(
  screen: PhoneTabProps<"PromptCryptoToReceive"> | WidePageProps<"PromptCryptoToReceive">,
) {
  return <SelectionForReceiveScreen {...usePromptCryptoToReceiveContainer(screen)} />;
});
