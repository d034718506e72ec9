import { observer } from "mobx-react-lite";
import { useTabBarLayout } from "ui";
import type { PhoneTabProps } from "../../../way";
import { SelectionForSendScreen } from "./SelectionForSendScreen";
import { usePromptCryptoToSendContainer } from "./usePromptCryptoToSendContainer";

export const PromptCryptoToSendBinding = observer(function PromptCryptoToSendBinding(
  screen: PhoneTabProps<"PromptCryptoToSend">,
) {
  const { height } = useTabBarLayout();
  return <SelectionForSendScreen {...usePromptCryptoToSendContainer(screen)} extra={{ bottom: height }} />;
});
