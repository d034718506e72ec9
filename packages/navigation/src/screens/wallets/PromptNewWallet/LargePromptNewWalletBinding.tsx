import { observer } from "mobx-react-lite";
import { goBackOrHome, useCanOpen, type WidePageProps } from "../../../helpers";
import { SelectionForAddScreen } from "../SelectionForAdd";
import { usePromptNewWallet } from "./usePromptNewWallet";

export const LargePromptNewWalletBinding = observer(function LargePromptNewWalletBinding(
  screen: WidePageProps<"PromptNewWallet">,
) {
  const { navigation } = screen;
  const canOpen = useCanOpen();
  const to = (name: "PromptCryptoToReceive" | "PromptCryptoToSend" | "PromptSourceCryptoToExchange") =>
    canOpen(name) ? () => navigation.navigate(name) : undefined;
  return (
    <SelectionForAddScreen
      {...usePromptNewWallet(screen)}
      onBack={() => goBackOrHome(navigation)}
      goToReceive={to("PromptCryptoToReceive")}
      goToSend={to("PromptCryptoToSend")}
      goToExchange={to("PromptSourceCryptoToExchange")}
    />
  );
});
