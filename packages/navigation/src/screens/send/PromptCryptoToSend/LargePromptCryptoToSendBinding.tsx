/*
 * Connects the choice of the wallet to the wide layout: the shared hook supplies the list and its
 * handlers, and this page adds the way back and a constant offset at the bottom.
 */
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET } from "ui";
import { goBackOrHome, type WidePageProps } from "../../../way";
import { SelectionForSendScreen } from "./SelectionForSendScreen";
import { usePromptCryptoToSendContainer } from "./usePromptCryptoToSendContainer";

export const LargePromptCryptoToSendBinding = observer(function LargePromptCryptoToSendBinding(
  screen: WidePageProps<"PromptCryptoToSend">,
) {
  return (
    <SelectionForSendScreen
      {...usePromptCryptoToSendContainer(screen)}
      onBack={() => goBackOrHome(screen.navigation)}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    />
  );
});
