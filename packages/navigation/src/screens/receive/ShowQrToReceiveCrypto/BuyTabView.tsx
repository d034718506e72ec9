import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef } from "react";
import { type TextInput, View, type ViewStyle } from "react-native";
import { TutorialView, useStepTutorial } from "ui";
import { BuyAmountInput } from "./BuyAmountInput";
import type { BuyLinkBindingState } from "./BuyLinkBindingState";
import { ErrorModal } from "./ErrorModal";
import { FinalBuyMessage } from "./FinalBuyMessage";
import type { ReceiveCryptoBindingState } from "./ReceiveCryptoBindingState";
import { WalletInfo } from "./WalletInfo";

interface Props {
  state: ReceiveCryptoBindingState;
  buyState: BuyLinkBindingState;
  goToAddresses: () => void;
  onBuyCurrencyPress: () => void;
  /** The user is back from the payment page. */
  isFinalMessageShown: boolean;
  hideFinalMessage: () => void;
  goToRoot: () => void;
  /** The network, where it stands between the amount and the address. */
  network?: ReactNode;
}

/** What the server lets through, which is less than some currencies have. */
const MOST_FRACTION_DIGITS = 8;

/** A purchase by card into the address on show. */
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
  const amountInput = useRef<TextInput>(null);
  const { amount, modal } = buyState.buyError;
  return (
    <Body key={String(layoutHelperState.isLarge)}>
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
            state.cryptoCurrency?.fractionDigits ?? MOST_FRACTION_DIGITS,
            MOST_FRACTION_DIGITS,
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
            hideFinalMessage();
            goToRoot();
          }}
          onCancel={hideFinalMessage}
        />
      )}
    </Body>
  );
});

/** As wide as the screen. */
const Band = variance(View)(({ palette }) => ({
  root: { marginHorizontal: -15, borderTopWidth: 1, borderColor: palette.uiSecondary },
}));

const Body = variance(View)(({ mediaQuery }) => ({
  root: { gap: 20, padding: 15, ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { padding: 0 } }) },
}));
