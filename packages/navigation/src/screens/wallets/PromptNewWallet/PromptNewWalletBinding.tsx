import type { ScreenName } from "core";
import { observer } from "mobx-react-lite";
import { closeScreen, goToSmallHomeStackTab, type PhoneScreenProps, useCanOpen } from "../../../helpers";
import { SelectionForAddScreen } from "../SelectionForAdd";
import { usePromptNewWallet } from "./usePromptNewWallet";

export const PromptNewWalletBinding = observer(function PromptNewWalletBinding(
  screen: PhoneScreenProps<"PromptNewWallet">,
) {
  const canOpen = useCanOpen();
  const toTab = (name: ScreenName) =>
    canOpen(name) ? () => goToSmallHomeStackTab(name, screen.navigation) : undefined;
  return (
    <SelectionForAddScreen
      {...usePromptNewWallet(screen)}
      onBack={() => closeScreen(screen)}
      goToReceive={toTab("PromptCryptoToReceive")}
      goToSend={toTab("PromptCryptoToSend")}
      goToExchange={toTab("PromptSourceCryptoToExchange")}
    />
  );
});
