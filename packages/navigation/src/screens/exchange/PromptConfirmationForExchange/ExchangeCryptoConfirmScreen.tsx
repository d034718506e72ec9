import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaScrollView } from "ui";
import { ArrowRightSmall } from "ui/icons";
import { ConfirmationButtons, ConfirmationMessage } from "./ConfirmationButtons";
import { ExchangeCard } from "./ExchangeCard";
import { ExchangeDetails } from "./ExchangeDetails";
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
  const strings = useStrings();
  const { palette } = useTheme();
  const { quote } = confirmation;
  return (
    <SafeAreaScrollView insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      <Page>
        <ExchangeCard crypto={quote.currencyFrom} value={quote.valueFrom} />
        <Arrow>
          <ArrowRightSmall color={palette.info} />
        </Arrow>
        <ExchangeCard
          crypto={quote.currencyTo}
          value={quote.valueTo}
          label={strings["exchangeCrypto.to.label"]}
        />
        <Details>
          <ExchangeDetails quote={quote} />
        </Details>
        <Bottom>
          <ConfirmationMessage confirmation={confirmation} />
          <ConfirmationButtons confirmation={confirmation} onEdit={onEdit} />
        </Bottom>
      </Page>
    </SafeAreaScrollView>
  );
});

const Page = variance(View)(() => ({ root: { flexGrow: 1, padding: 15 } }));

const Arrow = variance(View)(() => ({
  root: { alignSelf: "center", marginVertical: 10, transform: [{ rotate: "90deg" }] },
}));

const Details = variance(View)(() => ({ root: { marginTop: 20, marginHorizontal: -15 } }));

const Bottom = variance(View)(() => ({
  root: { flexGrow: 1, justifyContent: "flex-end", gap: 20, marginTop: 20 },
}));
