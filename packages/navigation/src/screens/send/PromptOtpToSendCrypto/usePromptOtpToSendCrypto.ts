import { CommonActions, type NavigationState } from "@react-navigation/native";
import { ROOT, useRoot, useStrings, WithdrawalProgress } from "core";
import { useEffect, useRef, useState } from "react";
import { useConfirmedChange } from "../../../parts";
import { createTabState, type PhoneScreenProps, useGoOnWhen, type WidePageProps } from "../../../way";

type Screen = PhoneScreenProps<"PromptOtpToSendCrypto"> | WidePageProps<"PromptOtpToSendCrypto">;

const BACK_ACTIONS = ["GO_BACK", "POP"];

/** Confirms a withdrawal, which the server pays once however often it is confirmed. For observing views. */
export function usePromptOtpToSendCrypto({ navigation, route: { params } }: Screen) {
  // Both layouts tell when a screen is about to go.
  const { addListener } = navigation as PhoneScreenProps<"PromptOtpToSendCrypto">["navigation"];
  const strings = useStrings();
  const { layoutHelperState, withdrawalAttempts } = useRoot();
  const { isLarge } = layoutHelperState;
  const progress = withdrawalAttempts.getProgress(params.withdrawId);
  const isSending = progress === WithdrawalProgress.Sending;
  const isUnanswered = progress === WithdrawalProgress.Unanswered;
  const isPaid = progress === WithdrawalProgress.Paid;
  const { getError, resetError, ...confirmation } = useConfirmedChange({
    method: "wallets.withdrawals.confirm",
    send: (proof) => withdrawalAttempts.confirm(params, proof),
    // The result shows below, also when the screen of the other layout has sent it.
    onDone: () => {},
    isDoneOnce: true,
  });
  // That screen can't tell any more that it got no answer.
  const [isTakenOver, setTakenOver] = useState(progress !== undefined);

  // The result takes away nothing that the user has opened meanwhile.
  useGoOnWhen(isPaid, () =>
    navigation.dispatch((state) => {
      const result = { name: "NotifyAboutSuccessfulSending", params };
      const tabs = state.routes.find(({ name }) => name === ROOT) ?? { name: ROOT };
      const routes = isLarge ? [result] : [tabs, result];
      const next = { ...state, routes, index: routes.length - 1, history: [] };
      return CommonActions.reset(next as unknown as NavigationState);
    }),
  );

  const latest = useRef({ isSending, leave: () => {} });
  latest.current = {
    isSending,
    leave: () =>
      navigation.dispatch(
        CommonActions.reset(
          isLarge ? { index: 0, routes: [{ name: "ListHistory" }] } : createTabState("ListHistory"),
        ),
      ),
  };

  // The steps before this one would make another withdrawal, while this one may be paid already.
  useEffect(
    () =>
      addListener("beforeRemove", (event) => {
        const { isSending: isBusy, leave } = latest.current;
        if ((isBusy || isUnanswered) && BACK_ACTIONS.includes(event.data.action.type)) {
          event.preventDefault();
          if (!isBusy) {
            leave();
          }
        }
      }),
    [addListener, isUnanswered],
  );
  return {
    ...confirmation,
    getError: () =>
      getError() ?? (isUnanswered && isTakenOver ? strings["errors.unansweredPayment"] : undefined),
    resetError: () => {
      setTakenOver(false);
      resetError();
    },
    isSending,
    titleText: strings["sendCrypto.code.twoFa"],
  };
}
