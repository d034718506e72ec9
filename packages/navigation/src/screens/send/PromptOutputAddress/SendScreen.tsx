import { type ScrollView, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { type TextInput, View } from "react-native";
import { NoCommissionNotice, PageButton, PageCard, PageEnd, useIsSuspended } from "ui";
import { ArrowDownWideSvg } from "ui/icons";
import { WalletSummary } from "../../../parts";
import { FeeBlock, SendAddressInput, SendAmountInput, SendCommentInput } from "../form";
import type { SendForm } from "./useSendForm";

interface Props {
  form: SendForm;
  onCurrencyPress: () => void;
}

/** All that a withdrawal needs, on one screen of the phone. */
export const SendScreen = observer(function SendScreen({ form, onCurrencyPress }: Props) {
  const strings = useStrings();
  const isSuspended = useIsSuspended();
  const scroll = useRef<ScrollView>(null);
  const amountField = useRef<TextInput>(null);
  const commentField = useRef<TextInput>(null);
  const { state, onNetworkPress, onScanPress, onSubmit } = form;
  const [isCommentShown, setCommentShown] = useState(state.comment !== "");
  const submit = async () => {
    if (!(await onSubmit())) {
      // What went wrong stands there.
      scroll.current?.scrollToEnd({ animated: true });
    }
  };
  return (
    <PageCard ref={scroll} keyboardAvoiding style={{ padding: 0 }}>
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
        <SendCommentInput
          state={state}
          ref={commentField}
          isShown={isCommentShown}
          onToggle={() => setCommentShown(!isCommentShown)}
        />
        {state.minFreeAmount !== undefined && <FeeBlock state={state} />}
        <PageEnd>
          {state.hasNoCommission && <NoCommissionNotice />}
          <PageButton
            testID="send-next-btn"
            title={strings["sendCrypto.confirm.submit"]}
            disabled={!state.isLoaded || isSuspended}
            isLoading={state.isSubmitting}
            onPress={submit}
          />
        </PageEnd>
      </Fields>
    </PageCard>
  );
});

const Fields = variance(View)(() => ({
  root: { flexGrow: 1, gap: 20, paddingHorizontal: 15 },
}));
