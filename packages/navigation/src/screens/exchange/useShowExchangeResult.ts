import { type NavigationProp, useNavigation } from "@react-navigation/native";
import { type ExchangeQuote, PaymentProgress, type ScreenName, useRoot } from "core";
import { type PhoneParams, replaceWithResultScreen, useLeaveScreenWhen } from "../../appNavigation";

const STEPS: readonly string[] = [
  "PromptExchangeReceipt",
  "PromptCryptoToExchange",
  "PromptConfirmationForExchange",
  "PromptOtpToExchange",
] satisfies ScreenName[];

/**
 * Replaces the screens of an exchange with its result as soon as the exchange has succeeded. This also happens if the
 * user has gone back to an earlier step, because they might otherwise make the same exchange again. If another screen
 * is open on top, the result appears when the user comes back. Only use this in observer components.
 */
export function useShowExchangeResult(quote: ExchangeQuote | undefined): void {
  const navigation = useNavigation<NavigationProp<PhoneParams>>();
  const { exchangeAttempts } = useRoot();
  const isDone = quote !== undefined && exchangeAttempts.getProgress(quote.token) === PaymentProgress.Made;
  useLeaveScreenWhen(isDone, () => {
    if (quote) {
      exchangeAttempts.acknowledge(quote.token);
      replaceWithResultScreen(navigation, "NotifyAboutSuccessfulExchange", quote, (name) =>
        STEPS.includes(name),
      );
    }
  });
}
