import { readPaymentAnswer, useRoot } from "core";
import { replaceWithResultScreen, type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useChangeWithTwoFa, useOneTaskAtATime } from "../../../parts";
import { isExchangeStep } from "../isExchangeStep";
import { isStaleQuoteError } from "../isStaleQuoteError";
import { requestQuote } from "../requestQuote";

export type ExchangeConfirmation = ReturnType<typeof usePromptConfirmationForExchangeContainer>;

/**
 * Returns the data and the handlers for confirming an exchange, in both layouts. Only use this in observer components.
 */
export function usePromptConfirmationForExchangeContainer({
  navigation,
  route: { params },
}: ScreenProps<"PromptConfirmationForExchange">) {
  const root = useRoot();
  const { errorParser, tovrinWalletJsonRpcClient, twoFaHelper } = root;
  const appNavigation = useAppNavigation();
  const { error, ...quote } = params;
  const { submit, isSending, getError } = useChangeWithTwoFa({
    unansweredText: "errors.unansweredPayment",
    doneText: "screenTitle.exchangeSuccess",
    isCodeNeeded: () => twoFaHelper.isTwoFaRequiredForExchange(),
    send: async () =>
      readPaymentAnswer(
        await tovrinWalletJsonRpcClient.call("wallets.transactions.exchange", { token: quote.token }),
      ),
    onCodeNeeded: () => appNavigation.open("PromptOtpToExchange", quote),
    onDone: () => replaceWithResultScreen(navigation, "NotifyAboutSuccessfulExchange", quote, isExchangeStep),
    onError(failure) {
      if (failure.unansweredCall === "not sent") {
        return false;
      }
      // Save the error in the route, which disables the button. Otherwise, the user could pay for the same quote twice.
      appNavigation.saveInRoute({ error: failure });
      return true;
    },
  });
  const [onRefresh, isRefreshing] = useOneTaskAtATime(async () => {
    // Keep the amount that the user has typed. The new quote only changes the other amount.
    const value = quote.isTargetValueLastChanged ? quote.valueTo : quote.valueFrom;
    const answer = await requestQuote(root, { ...quote, value });
    appNavigation.saveInRoute(
      answer.success ? { ...answer.right, error: undefined } : { error: answer.left },
    );
  });
  return {
    quote,
    isSending,
    isPending: isSending || isRefreshing,
    error: error ? errorParser.describe(error).summary : getError(),
    canRefresh: isStaleQuoteError(error),
    canSubmit: !error,
    onEdit: appNavigation.back,
    onRefresh,
    onSubmit: () => submit(undefined),
  };
}
