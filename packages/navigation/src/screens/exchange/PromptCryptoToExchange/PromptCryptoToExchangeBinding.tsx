import type { CurrencySelectionItem } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET } from "ui";
import { useCurrencyPicker } from "../../../parts";
import { type PhoneScreenProps, useStackNavigateBack, type WidePageProps } from "../../../way";
import {
  SourcesForExchangeBindingState,
  TargetsForExchangeBindingState,
} from "../SelectionForExchangeBindingState";
import { SelectionForExchangeScreen } from "../SelectionForExchangeScreen";
import { pickSide } from "./pickSide";

/** Lets the user choose what stands on one side of the form. */
export const PromptCryptoToExchangeBinding = observer(function PromptCryptoToExchangeBinding(
  screen: PhoneScreenProps<"PromptCryptoToExchange"> | WidePageProps<"PromptCryptoToExchange">,
) {
  const { navigation, route } = screen;
  const { params } = route;
  const { state, picker } = useCurrencyPicker(
    params.isSourceRequested ? SourcesForExchangeBindingState : TargetsForExchangeBindingState,
    screen,
  );
  const navigateBack = useStackNavigateBack(navigation);
  return (
    <SelectionForExchangeScreen
      {...picker}
      withSecondaryBackground
      currencies={state.currencies?.map((item) =>
        item.cryptoCurrency.code === params.disabledCrypto ? { ...item, disabled: true } : item,
      )}
      onCurrencyPress={({ cryptoCurrency: { code }, walletId }: CurrencySelectionItem) =>
        navigateBack("PromptExchangeReceipt", pickSide(params, code, walletId))
      }
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    />
  );
});
