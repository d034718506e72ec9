import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type ScrollView, Text, type TextInput, View } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  useIsSuspended,
  WalletHeader,
} from "ui";
import { ArrowDownWideSvg } from "ui/icons";
import { CommissionSwitcher, FeeChoice, SendAddressInput, SendAmountInput, SendCommentInput } from "../form";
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
  const { state, onNetworkPress, onScanPress, onSubmit } = form;
  const submit = async () => {
    if (!(await onSubmit())) {
      // What went wrong stands there.
      scroll.current?.scrollToEnd({ animated: true });
    }
  };
  return (
    <SafeAreaScrollView
      ref={scroll}
      keyboardAvoiding
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    >
      <WalletHeader
        cryptoCurrency={state.cryptoCurrency}
        cryptoValue={state.wallet?.total}
        walletName={strings["sendCrypto.walletName"]}
        fiatCurrency={state.fiatCurrency}
        fiatValue={state.fiatTotal}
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
        <SendAmountInput state={state} ref={amountField} returnKeyType="done" />
        <SendCommentInput state={state} />
        {state.minFreeAmount !== undefined && (
          <Fee>
            <CommissionSwitcher state={state} />
            <FeeChoice state={state} />
          </Fee>
        )}
        <Bottom>
          {state.minFreeAmount !== undefined && state.hasNoCommission && (
            <Notice>{strings["Send.Step.Message.NoCommission"]}</Notice>
          )}
          <Button
            testID="send-next-btn"
            title={strings["sendCrypto.confirm.submit"]}
            variant={ButtonVariant.Highlighted}
            color={ButtonColor.Secondary}
            disabled={!state.isLoaded || isSuspended}
            isLoading={state.isSubmitting}
            onPress={submit}
          />
        </Bottom>
      </Fields>
    </SafeAreaScrollView>
  );
});

const Fields = variance(View)(() => ({
  root: { flexGrow: 1, gap: 20, paddingHorizontal: 15, paddingTop: 20 },
}));

const Fee = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 6 },
}));

const Bottom = variance(View)(() => ({ root: { flexGrow: 1, justifyContent: "flex-end", gap: 15 } }));

const Notice = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    lineHeight: 19,
    textAlign: "center",
    color: palette.textAdditional2,
  },
}));
