import { type CurrencySelectionItem, type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { useAppNavigation } from "../../appNavigation";
import { BuyOrReceiveOptions } from "./BuyOrReceiveOptions";
import { CurrencyPicker } from "./CurrencyPicker";

type PickerProps = ComponentProps<typeof CurrencyPicker<CurrencySelectionItem>>;

interface Props extends Omit<PickerProps, "Empty" | "isEmptyBrown" | "backTitle" | "onBack"> {
  /** The texts to show if there is nothing to choose from. */
  noFunds: { title: TextKey; message: TextKey };
}

/**
 * The currency picker for sending and exchanging. If there is nothing to choose from, it offers ways to get
 * cryptocurrencies.
 */
export const SourceWalletPicker = observer(function SourceWalletPicker({ noFunds, ...picker }: Props) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const receive = (activeTab: "buy" | "receive") =>
    appNavigation.open("PromptCryptoToReceive", { activeTab, isNotEmptyScreen: true });
  return (
    <CurrencyPicker
      {...picker}
      onBack={appNavigation.back}
      backTitle={strings["default.back.button"]}
      isEmptyBrown
      Empty={
        <BuyOrReceiveOptions
          {...noFunds}
          onBuyCryptoPress={() => receive("buy")}
          onReceivePress={() => receive("receive")}
        />
      }
    />
  );
});
