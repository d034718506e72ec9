/*
 * Supplies a second-factor prompt with the request, the texts and the outcome handling for one
 * withdrawal. The shared confirmation hook is given callbacks to send the proof, open the result
 * and handle an error, and what it returns is passed on with a block of withdrawal details added.
 */
import { CommonErrorCode } from "api";
import { getErrorCode } from "common";
import { ROOT, readPaymentAnswer, useRoot } from "core";
import { useCallback } from "react";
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
    // Only `InvalidParams` is handled here. Any other error returns `false` before a message is
    // shown or the screen is left.
    onError(error) {
      if (getErrorCode(error) !== CommonErrorCode.InvalidParams) {
        return false;
      }
      // The withdrawal has expired, or it has already been sent and the answer was lost.
      flashMessage.showMessage({ title: "sendCrypto.code.expired", variant: "danger" });
      appNavigation.back();
      return true;
    },
  });
  // `InfoBlock` is a component, so its identity matters: a new function on each render would be a
  // new type to React, which would unmount and remount the details.
  return {
    ...confirmation,
    InfoBlock: useCallback(() => <WithdrawalDetails withdrawal={withdrawal} />, [withdrawal]),
  };
}
