import { type CurrencyListItemData, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { BaseWalletListItem } from "./BaseWalletListItem";
import { CurrencyListItemSwipeContainer, canHideWallet } from "./CurrencyListItemSwipeContainer";
import { hideWalletButtonLabels } from "./hideWalletButtonLabels";
import { NativeHideAction } from "./NativeHideAction";

interface Props {
  data: CurrencyListItemData;
  hideWallet: (id: string) => void;
  onPress: (wallet: CurrencyListItemData) => void;
}

/** A row of the wallet list. If the wallet can be hidden, a swipe to the left reveals the button that hides it. */
export const WalletListItem = observer(function WalletListItem({ data, hideWallet, onPress }: Props) {
  const { languageCode } = useRoot().userPreferenceState;
  const { canChange = false, name = data.cryptoCurrencyCode } = data.getCryptoCurrency() ?? {};
  const label = hideWalletButtonLabels[languageCode](name);
  const hide = () => hideWallet(data.id);
  const isMoved = useRef(false);
  // Ignore presses on a row that has moved. Releasing the mouse after a swipe counts as a press, and a tap on an open
  // row should only close it.
  const press = (wallet: CurrencyListItemData) => {
    if (!isMoved.current) {
      onPress(wallet);
    }
  };
  return (
    <CurrencyListItemSwipeContainer
      value={data.cryptoValue}
      canChange={canChange}
      renderRight={(progress) => (
        <NativeHideAction progress={progress} accessibilityLabel={label} onPress={hide} />
      )}
      onMove={(moved) => {
        isMoved.current = moved;
      }}
    >
      <BaseWalletListItem
        data={data}
        onPress={press}
        // Screen reader users can't swipe, so offer them an action that hides the wallet.
        accessibilityActions={
          canHideWallet(data.cryptoValue, canChange) ? [{ name: "hide", label }] : undefined
        }
        onAccessibilityAction={hide}
      />
    </CurrencyListItemSwipeContainer>
  );
});
