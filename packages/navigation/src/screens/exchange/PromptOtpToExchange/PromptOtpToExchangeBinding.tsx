import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { useIsDimensions } from "ui";
import { type ScreenProps, useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { useTwoFaConfirmedPayment } from "../../../parts";
import { CARD, SubmitOtpScreen, SWITCH_SCREEN } from "../../../parts/SubmitOtp";
import { isStaleQuoteError } from "../isStaleQuoteError";
import { useShowExchangeResult } from "../useShowExchangeResult";
import { ExchangedAmounts } from "./ExchangedAmounts";

/** Confirms an exchange with a one-time code. */
export const PromptOtpToExchangeBinding = observer(function PromptOtpToExchangeBinding({
  route: { params: quote },
}: ScreenProps<"PromptOtpToExchange">) {
  const strings = useStrings();
  const { exchangeAttempts } = useRoot();
  const appNavigation = useAppNavigation();
  const isWide = useIsDimensions("lg");
  useShowExchangeResult(quote);
  // If the quote is out of date, return to the confirmation screen, which tells the user and offers a new price.
  useLeaveScreenWhen(isStaleQuoteError(exchangeAttempts.getRefusal(quote.token)), () =>
    appNavigation.backWith("PromptConfirmationForExchange", quote),
  );
  const confirmation = useTwoFaConfirmedPayment({
    method: "wallets.transactions.exchange",
    attempts: exchangeAttempts,
    payment: quote,
    id: quote.token,
    unansweredText: "errors.openPayment",
    onError: isStaleQuoteError,
  });
  return (
    <SubmitOtpScreen
      {...confirmation}
      layout={isWide ? SWITCH_SCREEN : CARD}
      titleText={strings["promptOtpToExchange.title"]}
      backText={strings["promptOtpToExchange.back"]}
      InfoBlock={useCallback(() => <ExchangedAmounts quote={quote} />, [quote])}
      onCancel={appNavigation.back}
    />
  );
});
