/*
 * Shows the prompt for the code that confirms a withdrawal, in the wide layout.
 * `usePromptOtpToSendCrypto` supplies the texts, the error handling and the confirming itself.
 * `isSending` is taken out of the props for `SubmitOtpScreen`, because here it controls a separate
 * spinner that is rendered after the prompt.
 */
import { CommonActions } from "@react-navigation/native";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { SendTwoFaSpinner } from "ui";
import { SubmitOtpScreen, SWITCH_SCREEN } from "../../../parts/SubmitOtp";
import { goBackOrHome, type WidePageProps } from "../../../way";
import { usePromptOtpToSendCrypto } from "./usePromptOtpToSendCrypto";

export const LargePromptOtpToSendCryptoBinding = observer(function LargePromptOtpToSendCryptoBinding(
  screen: WidePageProps<"PromptOtpToSendCrypto">,
) {
  const strings = useStrings();
  const { navigation } = screen;
  const { isSending, ...prompt } = usePromptOtpToSendCrypto(screen, {
    below: [],
    goTo: (name) => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] })),
  });
  return (
    <>
      <SubmitOtpScreen
        {...prompt}
        layout={SWITCH_SCREEN}
        backText={strings["screenTitle.confirmCode"]}
        onCancel={() => goBackOrHome(navigation)}
      />
      <SendTwoFaSpinner visible={isSending} />
    </>
  );
});
