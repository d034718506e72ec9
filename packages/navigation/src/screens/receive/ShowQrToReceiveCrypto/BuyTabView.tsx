/*
 * Connects the two states of the buy tab: `buyState` supplies the amount and the errors, `state`
 * the wallet and the address. An amount error appears under the field, while other known purchase
 * errors open `ErrorModal`. Closing that dialog calls `resetError`, which empties `buyError` and
 * so removes it. Unlike the address tab, this one has no placeholder of its own and passes on an
 * address that may be undefined.
 */
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef } from "react";
import { type TextInput, View } from "react-native";
import { TutorialView, useStepTutorial } from "ui";
import { MAX_FRACTION_DIGITS } from "../parseAmountInput";
import { BuyAmountInput } from "./BuyAmountInput";
import type { BuyLinkBindingState } from "./BuyLinkBindingState";
import { ErrorModal } from "./ErrorModal";
import { FinalBuyMessage } from "./FinalBuyMessage";
import type { ReceiveCryptoBindingState } from "./ReceiveCryptoBindingState";
import { ReceiveTabBody } from "./ReceiveTabBody";
import { WalletInfo } from "./WalletInfo";

interface Props {
  state: ReceiveCryptoBindingState;
  buyState: BuyLinkBindingState;
  goToAddresses: () => void;
  onBuyCurrencyPress: () => void;
  /** Whether the user has just returned from the payment page. */
  isFinalMessageShown: boolean;
  /**
   * Only hides the message. The user stays on this screen.
   */
  hideFinalMessage: () => void;
  goToRoot: () => void;
  /** Shown between the amount and the address. Omit it if the screen shows the network elsewhere. */
  network?: ReactNode;
}

/** Lets the user buy by card. The coins go to the shown address. */
export const BuyTabView = observer(function BuyTabView({
  state,
  buyState,
  goToAddresses,
  onBuyCurrencyPress,
  isFinalMessageShown,
  hideFinalMessage,
  goToRoot,
  network,
}: Props) {
  const { layoutHelperState } = useRoot();
  const strings = useStrings();
  const tutorial = useStepTutorial();
  // Lets a press on the tutorial step put the cursor in the amount field.
  const amountInput = useRef<TextInput>(null);
  // `_showError` sets one of the two at a time, and both are undefined when there is no error.
  const { amount, modal } = buyState.buyError;
  // The key changes with the layout size, so React mounts the whole tab again, the tutorial step
  // included. The amount survives because it lives in `buyState`. The field accepts as many
  // decimals as the currency has, but no more than `MAX_FRACTION_DIGITS`, which is also the value
  // while the currency is unknown.
  return (
    <ReceiveTabBody key={String(layoutHelperState.isLarge)}>
      <TutorialView
        name="buy-tutorial-step-3"
        testID="buy-tutorial-step-3-btn"
        onPress={() => {
          amountInput.current?.focus();
          void tutorial.close();
        }}
      >
        <BuyAmountInput
          ref={amountInput}
          amount={buyState.amount}
          onChangeAmount={buyState.setAmount}
          currency={state.wallet?.currency}
          fractionDigits={Math.min(
            state.cryptoCurrency?.fractionDigits ?? MAX_FRACTION_DIGITS,
            MAX_FRACTION_DIGITS,
          )}
          errorText={amount?.description}
          onCurrencyPress={onBuyCurrencyPress}
        />
      </TutorialView>
      {network && <Band>{network}</Band>}
      <WalletInfo
        label={strings["receiveCryptoScreen.walletAddressLabel"]}
        info={state.addressInfo?.address}
        addressType={state.addressInfo?.type}
        goToAddresses={goToAddresses}
      />
      {modal && <ErrorModal code={modal.code} onCancel={buyState.resetError} />}
      {isFinalMessageShown && (
        <FinalBuyMessage
          onConfirm={() => {
            // Confirming leaves for the root screen as well as hiding the message, while
            // cancelling only does the latter.
            hideFinalMessage();
            goToRoot();
          }}
          onCancel={hideFinalMessage}
        />
      )}
    </ReceiveTabBody>
  );
});

/** Undoes the padding of `ReceiveTabBody`, so that the border reaches both edges of the screen. */
const Band = variance(View)(({ palette }) => ({
  root: { marginHorizontal: -15, borderTopWidth: 1, borderColor: palette.uiSecondary },
}));
