import { observer } from "mobx-react-lite";
import { SelectionForAddScreen } from "../../../parts";
import { type PhoneScreenProps, useWay, type WidePageProps } from "../../../way";
import { usePromptNewWallet } from "./usePromptNewWallet";

export const PromptNewWalletBinding = observer(function PromptNewWalletBinding(
  screen: PhoneScreenProps<"PromptNewWallet"> | WidePageProps<"PromptNewWallet">,
) {
  const way = useWay();
  return (
    <SelectionForAddScreen
      {...usePromptNewWallet(screen)}
      onBack={way.back}
      goToReceive={() => way.open("PromptCryptoToReceive")}
      goToSend={() => way.open("PromptCryptoToSend")}
      goToExchange={() => way.open("PromptSourceCryptoToExchange")}
    />
  );
});
