/*
 * Wraps the general currency picker with the texts and the empty state of an exchange. Callers
 * provide the list and the handlers, and the two handlers for getting funds go to the empty state
 * instead of the picker.
 */
import { type CurrencySelectionItem, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { CurrencyPicker, NoFundsChoice } from "../../../helpers";

/**
 * Leaves out the props that are fixed below, so a caller can't pass a value that would be
 * overwritten.
 */
interface Props
  extends Omit<
    ComponentProps<typeof CurrencyPicker<CurrencySelectionItem>>,
    "hideSearch" | "Empty" | "isEmptyBrown" | "backTitle" | "emptyBackTitle"
  > {
  onBuyCryptoPress: () => void;
  onReceivePress: () => void;
}

/** A list of what can be exchanged. */
export const SelectionForExchangeScreen = observer(function SelectionForExchangeScreen({
  onBuyCryptoPress,
  onReceivePress,
  ...picker
}: Props) {
  const strings = useStrings();
  const { deviceInfo } = useRoot();
  return (
    <CurrencyPicker
      {...picker}
      hideSearch={deviceInfo.isTablet()}
      backTitle={strings["default.back.button"]}
      emptyBackTitle={strings["screenTitle.change"]}
      isEmptyBrown
      Empty={
        <NoFundsChoice
          title="selectionForExchange.empty.title"
          message="selectionForExchange.empty.text"
          onBuyCryptoPress={onBuyCryptoPress}
          onReceivePress={onReceivePress}
        />
      }
    />
  );
});
