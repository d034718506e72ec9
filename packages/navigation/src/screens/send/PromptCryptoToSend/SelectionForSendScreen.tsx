import { type CurrencySelectionItem, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { CurrencyPicker, NoFundsChoice } from "../../../helpers";

interface Props
  extends Omit<
    ComponentProps<typeof CurrencyPicker<CurrencySelectionItem>>,
    "Empty" | "isEmptyBrown" | "backTitle" | "emptyBackTitle"
  > {
  onBuyCryptoPress: () => void;
  onReceivePress: () => void;
}

/** The wallets that can be sent from. */
export const SelectionForSendScreen = observer(function SelectionForSendScreen({
  onBuyCryptoPress,
  onReceivePress,
  ...picker
}: Props) {
  const strings = useStrings();
  return (
    <CurrencyPicker
      {...picker}
      backTitle={strings["default.back.button"]}
      emptyBackTitle={strings["screenTitle.sendCrypto"]}
      isEmptyBrown
      Empty={
        <NoFundsChoice
          title="selectionForSend.empty.title"
          message="selectionForSend.empty.description"
          onBuyCryptoPress={onBuyCryptoPress}
          onReceivePress={onReceivePress}
        />
      }
    />
  );
});
