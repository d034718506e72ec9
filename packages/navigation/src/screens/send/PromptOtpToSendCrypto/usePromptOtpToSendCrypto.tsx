import { CommonActions } from "@react-navigation/native";
import { CommonErrorCode } from "api";
import { getErrorCode } from "common";
import { PaymentProgress, pickAcceptedParams, ROOT, useRoot } from "core";
import { useCallback, useEffect } from "react";
import {
  createMainScreenState,
  replaceWithResultScreen,
  type ScreenProps,
  useAppNavigation,
  useLeaveScreenWhen,
} from "../../../appNavigation";
import { useTwoFaConfirmedPayment } from "../../../parts";
import { WithdrawalDetails } from "./WithdrawalDetails";

const BACK_ACTIONS = ["GO_BACK", "POP"];

/** Confirms a withdrawal with a second factor, and opens the result. Only use this in observer components. */
export function usePromptOtpToSendCrypto({
  navigation,
  route: { params },
}: ScreenProps<"PromptOtpToSendCrypto">) {
  const { addListener } = navigation;
  const { flashMessage, layoutHelperState, withdrawalAttempts } = useRoot();
  const appNavigation = useAppNavigation();
  const { isLarge } = layoutHelperState;
  const { withdrawId } = params;
  const withdrawal = withdrawalAttempts.getWithdrawal(withdrawId) ?? params;
  const progress = withdrawalAttempts.getProgress(withdrawId);
  const confirmation = useTwoFaConfirmedPayment({
    method: "wallets.withdrawals.confirm",
    attempts: withdrawalAttempts,
    payment: withdrawal,
    id: withdrawId,
    unansweredText: "errors.unansweredPayment",
    onError(error) {
      const isExpired = getErrorCode(error) === CommonErrorCode.InvalidParams;
      if (isExpired) {
        flashMessage.showMessage({ title: "sendCrypto.code.expired", variant: "danger" });
        appNavigation.backWith("PromptOutputAddress", pickAcceptedParams("PromptOutputAddress", withdrawal));
      }
      return isExpired;
    },
  });

  // Show the result as soon as the payment has succeeded. If the user has opened another screen on top, wait until they
  // come back, so that the result doesn't replace that screen.
  useLeaveScreenWhen(progress === PaymentProgress.Made, () => {
    withdrawalAttempts.acknowledge(withdrawId);
    replaceWithResultScreen(navigation, "NotifyAboutSuccessfulSending", withdrawal, (name) => name !== ROOT);
  });

  // While the result is unknown, the back button opens the history, where the payment appears if it succeeds. The
  // previous screens of this payment would be of no use.
  useEffect(
    () =>
      addListener("beforeRemove", (event) => {
        const isResultUnknown =
          progress === PaymentProgress.Sending || progress === PaymentProgress.Unanswered;
        if (isResultUnknown && BACK_ACTIONS.includes(event.data.action.type)) {
          event.preventDefault();
          const wide = { index: 0, routes: [{ name: "ListHistory" }] };
          navigation.dispatch(CommonActions.reset(isLarge ? wide : createMainScreenState("ListHistory")));
        }
      }),
    [addListener, isLarge, navigation, progress],
  );
  return {
    ...confirmation,
    InfoBlock: useCallback(() => <WithdrawalDetails withdrawal={withdrawal} />, [withdrawal]),
  };
}
