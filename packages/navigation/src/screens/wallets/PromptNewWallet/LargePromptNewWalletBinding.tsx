/*
 * Connects the picker for a new wallet to the wide layout. usePromptNewWallet supplies the list
 * and the handling of a choice, while this component adds the ways out through the navigation of
 * its screen.
 */
import { observer } from "mobx-react-lite";
import { goBackOrHome, SelectionForAddScreen, type WidePageProps } from "../../../helpers";
import { usePromptNewWallet } from "./usePromptNewWallet";

export const LargePromptNewWalletBinding = observer(function LargePromptNewWalletBinding(
  screen: WidePageProps<"PromptNewWallet">,
) {
  const { navigation } = screen;
  return (
    <SelectionForAddScreen
      {...usePromptNewWallet(screen)}
      onBack={() => goBackOrHome(navigation)}
      goToReceive={() => navigation.navigate("PromptCryptoToReceive")}
      goToSend={() => navigation.navigate("PromptCryptoToSend")}
      goToExchange={() => navigation.navigate("PromptSourceCryptoToExchange")}
    />
  );
});
