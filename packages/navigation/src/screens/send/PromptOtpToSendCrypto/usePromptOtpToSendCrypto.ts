import { CommonActions, type NavigationState } from "@react-navigation/native";
import { type ScreenName, useRoot, useStrings } from "core";
import { useEffect, useRef } from "react";
import { type PhoneScreenProps, useCanOpen, useConfirmedChange, type WidePageProps } from "../../../helpers";

type Screen = PhoneScreenProps<"PromptOtpToSendCrypto"> | WidePageProps<"PromptOtpToSendCrypto">;

interface Ways {
  /** What lies below the result, by name. */
  below: readonly string[];
  /** Leaves for a main screen. */
  goTo(name: ScreenName): void;
}

const BACK_ACTIONS = ["GO_BACK", "POP"];

/** Confirms a withdrawal, which the server pays once however often it is confirmed. For observing views. */
export function usePromptOtpToSendCrypto({ navigation, route: { params } }: Screen, { below, goTo }: Ways) {
  // Both layouts tell when a screen is about to go.
  const { addListener } = navigation as PhoneScreenProps<"PromptOtpToSendCrypto">["navigation"];
  const strings = useStrings();
  const { tovrinWalletJsonRpcClient } = useRoot();
  const canOpen = useCanOpen();
  const { isSending, isUnanswered, ...confirmation } = useConfirmedChange({
    method: "wallets.withdrawals.confirm",
    send: (proof) =>
      tovrinWalletJsonRpcClient.call("wallets.withdrawals.confirm", {
        withdrawal_id: params.withdrawId,
        ...proof,
      }),
    onDone: () =>
      navigation.dispatch((state) => {
        const kept = below.map((name) => state.routes.find((one) => one.name === name) ?? { name });
        const routes = [...kept, { name: "NotifyAboutSuccessfulSending", params }];
        const next = { ...state, routes, index: routes.length - 1, history: [] };
        return CommonActions.reset(next as unknown as NavigationState);
      }),
    isDoneOnce: true,
  });

  // The steps before this one would make another withdrawal, while this one may be paid already.
  const latest = useRef({ isSending, leave: () => {} });
  latest.current = { isSending, leave: () => goTo(canOpen("ListHistory") ? "ListHistory" : "ListWallets") };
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
  return { ...confirmation, isSending, titleText: strings["sendCrypto.code.twoFa"] };
}
