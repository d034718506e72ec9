import { type CurrencySelectionItem, type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { CurrencyPicker } from "./CurrencyPicker";
import { NoFundsChoice } from "./NoFundsChoice";

type PickerProps = ComponentProps<typeof CurrencyPicker<CurrencySelectionItem>>;

interface Props extends Omit<PickerProps, "Empty" | "isEmptyBrown" | "backTitle"> {
  /** Says that there is no money to choose from. */
  noFunds: { title: TextKey; message: TextKey };
  onBuyCryptoPress: () => void;
  onReceivePress: () => void;
}

/** A list of the wallets from which money can go. Without any it leads to the first crypto. */
export const FundsPicker = observer(function FundsPicker({
  noFunds,
  onBuyCryptoPress,
  onReceivePress,
  ...picker
}: Props) {
  const strings = useStrings();
  return (
    <CurrencyPicker
      {...picker}
      backTitle={strings["default.back.button"]}
      isEmptyBrown
      Empty={
        <NoFundsChoice {...noFunds} onBuyCryptoPress={onBuyCryptoPress} onReceivePress={onReceivePress} />
      }
    />
  );
});
