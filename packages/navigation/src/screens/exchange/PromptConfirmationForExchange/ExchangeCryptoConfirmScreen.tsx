import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { EXTRA_BOTTOM_OFFSET, PageCard, PageEnd, SafeAreaInset, SafeAreaScrollView } from "ui";
import { ConfirmationButtons, ConfirmationMessage } from "./ConfirmationButtons";
import { ExchangeDetails } from "./ExchangeDetails";
import { ExchangeSides } from "./ExchangeSides";
import type { ExchangeConfirmation } from "./usePromptConfirmationForExchangeContainer";

interface Props {
  confirmation: ExchangeConfirmation;
  onEdit: () => void;
}

/** The exchange as it will be, on the phone. */
export const ExchangeCryptoConfirmScreen = observer(function ExchangeCryptoConfirmScreen({
  confirmation,
  onEdit,
}: Props) {
  const { quote } = confirmation;
  return (
    <SafeAreaScrollView insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      <PageCard>
        <ExchangeSides quote={quote} />
        <FullWidth>
          <ExchangeDetails quote={quote} />
        </FullWidth>
        <PageEnd>
          <ConfirmationMessage confirmation={confirmation} />
          <ConfirmationButtons confirmation={confirmation} onEdit={onEdit} />
        </PageEnd>
      </PageCard>
    </SafeAreaScrollView>
  );
});

const FullWidth = variance(View)(() => ({ root: { marginHorizontal: -15 } }));
