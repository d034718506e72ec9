import { useRoot, useStrings } from "core";
import { useConfirmedChange } from "../../../parts";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { isStaleQuote } from "../isStaleQuote";
import { useExchangeResult } from "../useExchangeResult";

/** Exchanges with a second factor, in either layout. For observing views. */
export function usePromptOtpToExchangeContainer({
  navigation,
  route: { params: quote },
}: PhoneScreenProps<"PromptOtpToExchange"> | WidePageProps<"PromptOtpToExchange">) {
  const strings = useStrings();
  const { exchangeAttempts } = useRoot();
  useExchangeResult(navigation, quote);
  const confirmation = useConfirmedChange({
    method: "wallets.transactions.exchange",
    send: (proof) => exchangeAttempts.exchange(quote, proof),
    // The result takes the place of this screen by itself.
    onDone: () => {},
    // The confirmation shows it, and offers a new price.
    onError(error) {
      const isStale = isStaleQuote(error);
      if (isStale) {
        navigation.navigate("PromptConfirmationForExchange", quote, { pop: true });
      }
      return isStale;
    },
    isDoneOnce: true,
  });
  return { ...confirmation, titleText: strings["promptOtpToExchange.title"] };
}
