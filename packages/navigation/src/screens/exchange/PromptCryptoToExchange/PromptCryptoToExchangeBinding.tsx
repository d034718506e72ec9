/*
 * Shows the currencies for one side of the exchange form and carries the choice back to it. The
 * route parameters decide which list is loaded, and they also hold the form's current values. A
 * press merges the chosen currency into those values and returns to the form with the result.
 */
import type { CurrencySelectionItem } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useCurrencyPicker } from "../../../parts";
import {
  SourcesForExchangeBindingState,
  TargetsForExchangeBindingState,
} from "../SelectionForExchangeBindingState";
import { SelectionForExchangeScreen } from "../SelectionForExchangeScreen";
import { applyPickedCurrency } from "./applyPickedCurrency";

/** Lets the user choose the currency to exchange from or to. */
export const PromptCryptoToExchangeBinding = observer(function PromptCryptoToExchangeBinding(
  screen: ScreenProps<"PromptCryptoToExchange">,
) {
  const { params } = screen.route;
  // The two lists differ: a currency that the user doesn't hold can be a target but not a source.
  const { state, picker } = useCurrencyPicker(
    params.isSourceRequested ? SourcesForExchangeBindingState : TargetsForExchangeBindingState,
    screen,
  );
  const appNavigation = useAppNavigation();
  // The disabled currency stays visible. Its item is copied, so the object in the state isn't
  // changed.
  return (
    <SelectionForExchangeScreen
      {...picker}
      withSecondaryBackground
      currencies={state.currencies?.map((item) =>
        item.cryptoCurrency.code === params.disabledCrypto ? { ...item, disabled: true } : item,
      )}
      onCurrencyPress={({ cryptoCurrency: { code }, walletId }: CurrencySelectionItem) =>
        appNavigation.backWith("PromptExchangeReceipt", applyPickedCurrency(params, code, walletId))
      }
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    />
  );
});
