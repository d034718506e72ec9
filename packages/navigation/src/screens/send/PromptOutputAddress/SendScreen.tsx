/*
 * Shows the whole withdrawal form in one scrolling layout, including the fee controls when a
 * minimum free amount is known. The fields share the `state` from `form`, while this component
 * adds what the phone needs: moving the focus from field to field with the keyboard, and scrolling
 * down after a failed submit. The next step is opened by `onSubmit`, not here.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentRef, useRef } from "react";
import { type TextInput, View } from "react-native";
import { ContentLayout, NoCommissionNotice, PageButton, PageFooter, useIsSuspended } from "ui";
import { ArrowDownWideSvg } from "ui/icons";
import { WalletSummary } from "../../../parts";
import { FeeControls, SendAddressInput, SendAmountInput, SendCommentInput } from "../form";
import type { SendForm } from "./useSendForm";

interface Props {
  form: SendForm;
  onCurrencyPress: () => void;
}

/** The form for a withdrawal on the phone, with everything on one screen. */
export const SendScreen = observer(function SendScreen({ form, onCurrencyPress }: Props) {
  const strings = useStrings();
  // Disables the button together with `isLoaded`. Unlike in the wide layout, input errors don't
  // disable it, so a press can still reach `onSubmit`.
  const isSuspended = useIsSuspended();
  const scroll = useRef<ComponentRef<typeof ContentLayout>>(null);
  // The return key moves the focus from the address to the amount, and from there to the comment.
  const amountField = useRef<TextInput>(null);
  const commentField = useRef<TextInput>(null);
  const { state, onNetworkPress, onScanPress, onSubmit } = form;
  // Without a comment field, the amount is the last stop: its return key becomes "done" and closes
  // the keyboard instead of moving the focus.
  const { isCommentShown } = state;
  // `onSubmit` resolves to `false` both when the form yields no next step and when this screen has
  // lost the focus in the meantime. The optional call covers a layout that is gone by then.
  const submit = async () => {
    if (!(await onSubmit())) {
      // Scroll to the error message.
      scroll.current?.scrollToEnd({ animated: true });
    }
  };
  return (
    <ContentLayout
      ref={scroll}
      buttonContent={
        <PageButton
          testID="send-next-btn"
          title={strings["sendCrypto.confirm.submit"]}
          disabled={!state.isLoaded || isSuspended}
          isLoading={state.isSubmitting || state.isFeeLoading}
          onPress={submit}
        />
      }
    >
      <WalletSummary
        wallet={state.wallet}
        walletName={strings["sendCrypto.walletName"]}
        Icon={ArrowDownWideSvg}
        onCurrencyPress={onCurrencyPress}
      />
      <Fields>
        <SendAddressInput
          state={state}
          onNetworkPress={onNetworkPress}
          onScanPress={onScanPress}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => amountField.current?.focus()}
        />
        <SendAmountInput
          state={state}
          ref={amountField}
          returnKeyType={isCommentShown ? "next" : "done"}
          submitBehavior={isCommentShown ? "submit" : "blurAndSubmit"}
          onSubmitEditing={() => isCommentShown && commentField.current?.focus()}
        />
        <SendCommentInput state={state} ref={commentField} />
        {state.minFreeAmount !== undefined && <FeeControls state={state} />}
        <PageFooter>{state.hasNoCommission && <NoCommissionNotice />}</PageFooter>
      </Fields>
    </ContentLayout>
  );
});

/**
 * `flexGrow` lets the fields fill a tall screen, but still grow beyond a short one and scroll.
 */
const Fields = variance(View)(() => ({
  root: { flexGrow: 1, gap: 20, padding: 15, paddingTop: 20 },
}));
