import { CommonErrorCode } from "api";
import { getErrorCode } from "common";
import { ROOT, readPaymentAnswer, useRoot } from "core";
import { useCallback, useRef } from "react";
import { replaceWithResultScreen, type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useTwoFaConfirmedChange } from "../../../parts";
import { WithdrawalDetails } from "./WithdrawalDetails";

/** Confirms a withdrawal with a second factor, and opens the result. Only use this in observer components. */
export function usePromptOtpToSendCrypto({
  navigation,
  route: { params: withdrawal },
}: ScreenProps<"PromptOtpToSendCrypto">) {
  const { flashMessage, tovrinWalletJsonRpcClient } = useRoot();
  const appNavigation = useAppNavigation();
  const wasUnanswered = useRef(false);
  const confirmation = useTwoFaConfirmedChange({
    method: "wallets.withdrawals.confirm",
    unansweredText: "errors.unansweredPayment",
    doneText: "screenTitle.sendSuccess",
    send: async (proof) =>
      readPaymentAnswer(
        await tovrinWalletJsonRpcClient.call("wallets.withdrawals.confirm", {
          withdrawal_id: withdrawal.withdrawId,
          ...proof,
        }),
      ),
    onDone: () =>
      replaceWithResultScreen(
        navigation,
        "NotifyAboutSuccessfulSending",
        withdrawal,
        (name) => name !== ROOT,
      ),
    onError(error) {
      if (getErrorCode(error) !== CommonErrorCode.InvalidParams) {
        wasUnanswered.current ||= error.unansweredCall === "sent";
        return false;
      }
      // The withdrawal has expired. If an earlier answer was lost, the money may also have been sent already.
      const title = wasUnanswered.current ? "errors.unansweredPayment" : "sendCrypto.code.expired";
      flashMessage.showMessage({ title, variant: "danger" });
      appNavigation.back();
      return true;
    },
  });
  return {
    ...confirmation,
    InfoBlock: useCallback(() => <WithdrawalDetails withdrawal={withdrawal} />, [withdrawal]),
  };
}
