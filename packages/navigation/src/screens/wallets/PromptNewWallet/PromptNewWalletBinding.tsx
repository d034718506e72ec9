/*
 * Connects the picker for a new wallet to the app's navigation. The state supplies the list and
 * performs the choice, and this component decides from the result whether to move on to a wallet.
 */
import type { CurrencySelectionItem } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { SelectionForAddScreen, useCurrencyPicker } from "../../../parts";
import { SelectionForAddBindingState } from "./SelectionForAddBindingState";

export const PromptNewWalletBinding = observer(function PromptNewWalletBinding(
  screen: ScreenProps<"PromptNewWallet">,
) {
  const appNavigation = useAppNavigation();
  const { state, picker } = useCurrencyPicker(SelectionForAddBindingState, screen);
  const add = async (item: CurrencySelectionItem) => {
    // Only a newly created wallet leads on. The result is undefined while another submission is
    // running, and a success without a wallet after hidden wallets were shown again. The screen
    // stays open in both cases, and also after a failure.
    const result = await state.submit(item);
    const wallet = result?.success ? result.right : undefined;
    if (wallet) {
      appNavigation.replace("ShowWallet", { walletId: wallet.id, currencyCode: wallet.currency });
    }
  };
  return (
    <SelectionForAddScreen
      {...picker}
      currencies={state.currencies}
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      onCurrencyPress={add}
      onBack={appNavigation.back}
      goToReceive={() => appNavigation.open("PromptCryptoToReceive")}
      goToSend={() => appNavigation.open("PromptCryptoToSend")}
      goToExchange={() => appNavigation.open("PromptSourceCryptoToExchange")}
    />
  );
});
