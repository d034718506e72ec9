import { type NavigationProp, useNavigation } from "@react-navigation/native";
import { type ExchangeQuote, PaymentProgress, type ScreenName, useRoot } from "core";
import { type PhoneParams, replaceWithResult, useLeaveWhen } from "../../appNavigation";

const STEPS: readonly string[] = [
  "PromptExchangeReceipt",
  "PromptCryptoToExchange",
  "PromptConfirmationForExchange",
  "PromptOtpToExchange",
] satisfies ScreenName[];

/**
 * Shows the result in the place of all steps that led to it, as soon as the exchange took place: also to a user who went
 * back while it ran, and to one who comes back to a step later. So no step is left from which he could exchange twice. For
 * observing views.
 */
export function useShowExchangeResult(quote: ExchangeQuote | undefined): void {
  const navigation = useNavigation<NavigationProp<PhoneParams>>();
  const { exchangeAttempts } = useRoot();
  const isDone = quote !== undefined && exchangeAttempts.getProgress(quote.token) === PaymentProgress.Made;
  useLeaveWhen(isDone, () => {
    if (quote) {
      exchangeAttempts.acknowledge(quote.token);
      replaceWithResult(navigation, "NotifyAboutSuccessfulExchange", quote, (name) => STEPS.includes(name));
    }
  });
}
