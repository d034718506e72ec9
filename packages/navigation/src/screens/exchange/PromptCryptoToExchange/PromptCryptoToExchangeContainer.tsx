/*
 * Joins a currency list with the navigation of whichever layout renders it. The route parameters
 * select the source or the target list, and a press combines them with the chosen code and wallet
 * before going back to the form. The layout provides the remaining handlers and the spacing.
 */
import type { CurrencySelectionItem } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { useCurrencyPicker } from "../../../parts";
import { type PhoneScreenProps, useStackNavigateBack, type WidePageProps } from "../../../way";
import { pickSide } from "./pickSide";
import {
  SourcesForExchangeBindingState,
  TargetsForExchangeBindingState,
} from "./SelectionForExchangeBindingState";
import { SelectionForExchangeScreen } from "./SelectionForExchangeScreen";

interface Props
  extends Pick<
    ComponentProps<typeof SelectionForExchangeScreen>,
    "onBack" | "onReceivePress" | "onBuyCryptoPress" | "extra"
  > {
  /**
   * Both layouts are accepted because the code below uses only the navigation and the route.
   */
  screen: PhoneScreenProps<"PromptCryptoToExchange"> | WidePageProps<"PromptCryptoToExchange">;
}

/** Lets the user choose what stands on one side of the form. */
export const PromptCryptoToExchangeContainer = observer(function PromptCryptoToExchangeContainer({
  screen,
  ...others
}: Props) {
  const { navigation, route } = screen;
  const { params } = route;
  const { state, picker } = useCurrencyPicker(
    params.isSourceRequested ? SourcesForExchangeBindingState : TargetsForExchangeBindingState,
    screen,
  );
  const navigateBack = useStackNavigateBack(navigation);
  // `currencies` comes after both spreads, so the list with the disabled item takes effect. While
  // the list is `undefined`, it stays so and isn't turned into an empty one.
  return (
    <SelectionForExchangeScreen
      {...others}
      {...picker}
      withSecondaryBackground
      currencies={state.currencies?.map((item) =>
        item.cryptoCurrency.code === params.disabledCrypto ? { ...item, disabled: true } : item,
      )}
      onCurrencyPress={({ cryptoCurrency: { code }, walletId }: CurrencySelectionItem) =>
        navigateBack("PromptExchangeReceipt", pickSide(params, code, walletId))
      }
    />
  );
});
