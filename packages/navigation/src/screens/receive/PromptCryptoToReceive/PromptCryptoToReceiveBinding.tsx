import { observer } from "mobx-react-lite";
import { useTabBarLayout } from "ui";
import type { PhoneTabProps } from "../../../way";
import { SelectionForReceiveScreen } from "./SelectionForReceiveScreen";
import { usePromptCryptoToReceiveContainer } from "./usePromptCryptoToReceiveContainer";

export const PromptCryptoToReceiveBinding = observer(function PromptCryptoToReceiveBinding(
  screen: PhoneTabProps<"PromptCryptoToReceive">,
) {
  const { height } = useTabBarLayout();
  return (
    <SelectionForReceiveScreen {...usePromptCryptoToReceiveContainer(screen)} extra={{ bottom: height }} />
  );
});
