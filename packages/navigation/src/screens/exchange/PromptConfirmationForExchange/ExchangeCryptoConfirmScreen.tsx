import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { PageCard, PageFooter } from "ui";
import { ConfirmationButtons, ConfirmationMessage } from "./ConfirmationButtons";
import { ExchangeDetails } from "./ExchangeDetails";
import { ExchangeSides } from "./ExchangeSides";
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
      <ExchangeSides quote={quote} />
      <FullWidth>
        <ExchangeDetails quote={quote} />
      </FullWidth>
      <PageFooter>
        <ConfirmationMessage confirmation={confirmation} />
        <ConfirmationButtons confirmation={confirmation} />
      </PageFooter>
    </PageCard>
  );
});

const FullWidth = variance(View)(() => ({ root: { marginHorizontal: -15 } }));
