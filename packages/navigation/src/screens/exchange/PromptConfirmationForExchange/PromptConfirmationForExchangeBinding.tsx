import { observer } from "mobx-react-lite";
import { goToSmallHomeStackTab, type PhoneScreenProps } from "../../../helpers";
import { ExchangeCryptoConfirmScreen } from "./ExchangeCryptoConfirmScreen";
import { usePromptConfirmationForExchangeContainer } from "./usePromptConfirmationForExchangeContainer";

export const PromptConfirmationForExchangeBinding = observer(function PromptConfirmationForExchangeBinding(
  screen: PhoneScreenProps<"PromptConfirmationForExchange">,
) {
  const { navigation } = screen;
  return (
    <ExchangeCryptoConfirmScreen
      confirmation={usePromptConfirmationForExchangeContainer(screen)}
      onEdit={() =>
        navigation.canGoBack()
          ? navigation.goBack()
          : goToSmallHomeStackTab("PromptSourceCryptoToExchange", navigation)
      }
    />
  );
});
