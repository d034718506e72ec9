import type { ScreenName } from "core";
import { observer } from "mobx-react-lite";
import {
  closeScreen,
  goToSmallHomeStackTab,
  type PhoneScreenProps,
  SelectionForAddScreen,
} from "../../../helpers";
import { usePromptNewWallet } from "./usePromptNewWallet";

export const PromptNewWalletBinding = observer(function PromptNewWalletBinding(
  screen: PhoneScreenProps<"PromptNewWallet">,
) {
  const toTab = (name: ScreenName) => () => goToSmallHomeStackTab(name, screen.navigation);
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
