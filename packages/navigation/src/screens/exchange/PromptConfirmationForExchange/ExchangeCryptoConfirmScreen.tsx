/*
 * Stacks the summary, the details and the footer in one column. Everything comes from the
 * `confirmation` object: its quote fills the upper parts, while its error and actions go to the
 * footer, so this component holds no state.
 */
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { FormError, PageCard, PageFooter } from "ui";
import { ConfirmationButtons } from "./ConfirmationButtons";
import { ExchangeDetails } from "./ExchangeDetails";
import { ExchangeSummary } from "./ExchangeSummary";
import type { ExchangeConfirmation } from "./usePromptConfirmationForExchangeContainer";

/** The phone's screen for confirming an exchange. */
export const ExchangeCryptoConfirmScreen = observer(function ExchangeCryptoConfirmScreen({
  confirmation,
}: {
  confirmation: ExchangeConfirmation;
}) {
  const { quote } = confirmation;
  return (
    <PageCard>
      <ExchangeSummary quote={quote} />
      <FullWidth>
        <ExchangeDetails quote={quote} />
      </FullWidth>
      <PageFooter>
        <FormError>{confirmation.error}</FormError>
        <ConfirmationButtons confirmation={confirmation} />
      </PageFooter>
    </PageCard>
  );
});

/**
 * The negative margin lets the details extend 15 beyond the rest of the content on both sides.
 */
const FullWidth = variance(View)(() => ({ root: { marginHorizontal: -15 } }));
