/*
 * Lays out the withdrawal form as a card, with the amount and the comment side by side. It keeps
 * no form data of its own: the fields work on the `state` inside `form`, and presses go to the
 * handlers that come with it or to `onCurrencyPress`.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ButtonIconPosition, PageButton, PageCard, PageFooter, PageTitle } from "ui";
import { ArrowRightBigSVG, SendSvg } from "ui/icons";
import { WalletSummary } from "../../../parts";
import { LgSendCommentInput, SendAddressInput, SendAmountInput, useSendErrors } from "../form";
import type { SendForm } from "./useSendForm";

interface Props {
  form: SendForm;
  onCurrencyPress: () => void;
}

/** The form for a withdrawal in the wide layout. */
export const LgSendScreen = observer(function LgSendScreen({ form, onCurrencyPress }: Props) {
  const strings = useStrings();
  // `onSubmit` goes straight to the button, so its boolean result isn't used here.
  const { state, onNetworkPress, onScanPress, onSubmit } = form;
  // A defined `errors.first` disables the button, as does a state that hasn't loaded yet.
  const errors = useSendErrors(state);
  return (
    <PageCard keyboardAvoiding>
      <PageTitle Icon={SendSvg} title={strings["screenTitle.sendCrypto"]} />
      <WalletSummary
        wallet={state.wallet}
        walletName={strings["sendCrypto.walletName"]}
        forceExpand={false}
        onCurrencyPress={onCurrencyPress}
      />
      <SendAddressInput state={state} onNetworkPress={onNetworkPress} onScanPress={onScanPress} />
      <Row>
        <Column>
          <SendAmountInput state={state} />
        </Column>
        <Column>
          <LgSendCommentInput state={state} />
        </Column>
      </Row>
      <PageFooter>
        <PageButton
          testID="send-next-btn"
          title={strings["SendCrypto.Button.Continue"]}
          Icon={ArrowRightBigSVG}
          iconPosition={ButtonIconPosition.Right}
          disabled={!state.isLoaded || errors.first !== undefined}
          isLoading={state.isSubmitting || state.isFeeLoading}
          onPress={onSubmit}
        />
      </PageFooter>
    </PageCard>
  );
});

/**
 * The gap is taken off before the columns share the width: a row of 620 leaves 600, so each column
 * gets 300.
 */
const Row = variance(View)(() => ({ root: { flexDirection: "row", gap: 20 } }));

/**
 * Equal `flex` keeps both columns the same width, whatever they contain.
 */
const Column = variance(View)(() => ({ root: { flex: 1 } }));
