/*
 * Asks for the one-time code and sends it with the token of the quote from the route. Success
 * replaces the exchange steps with a result screen. A failure either stays here, so that the user
 * can try again, or leads back to the confirmation together with the error.
 */
import { readPaymentAnswer, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { useIsDimensions } from "ui";
import { replaceWithResultScreen, type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useTwoFaConfirmedChange } from "../../../parts";
import { CARD, SubmitOtpScreen, SWITCH_SCREEN } from "../../../parts/SubmitOtp";
import { isExchangeStep } from "../isExchangeStep";
import { isStaleQuoteError } from "../isStaleQuoteError";
import { ExchangedAmounts } from "./ExchangedAmounts";

/** Confirms an exchange with a one-time code. */
export const PromptOtpToExchangeBinding = observer(function PromptOtpToExchangeBinding({
  navigation,
  route: { params: quote },
}: ScreenProps<"PromptOtpToExchange">) {
  const strings = useStrings();
  const { tovrinWalletJsonRpcClient } = useRoot();
  const appNavigation = useAppNavigation();
  const isWide = useIsDimensions("lg");
  const confirmation = useTwoFaConfirmedChange({
    method: "wallets.transactions.exchange",
    unansweredText: "errors.unansweredPayment",
    doneText: "screenTitle.exchangeSuccess",
    // Only the token identifies the exchange. The amounts in the quote are for display and aren't
    // sent again.
    send: async (proof) =>
      readPaymentAnswer(
        await tovrinWalletJsonRpcClient.call("wallets.transactions.exchange", {
          token: quote.token,
          ...proof,
        }),
      ),
    onDone: () => replaceWithResultScreen(navigation, "NotifyAboutSuccessfulExchange", quote, isExchangeStep),
    onError(error) {
      // A wrong code matches neither condition, so false leaves the error to the shared hook. A
      // call that was sent but never answered may have moved the money, so the same quote mustn't
      // be confirmed again from here.
      if (!isStaleQuoteError(error) && error.unansweredCall !== "sent") {
        return false;
      }
      // The user needs a new quote. The confirmation screen explains why.
      appNavigation.backWith("PromptConfirmationForExchange", { ...quote, error });
      // Tells the hook that the error has been dealt with.
      return true;
    },
  });
  // InfoBlock is a component type, so it is memoized by quote to keep React from remounting it on
  // each render.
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
