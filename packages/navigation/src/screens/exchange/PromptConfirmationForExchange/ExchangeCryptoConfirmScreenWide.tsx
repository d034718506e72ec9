import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaScrollView, WideBackButton } from "ui";
import { ArrowRightSmall } from "ui/icons";
import { ConfirmationButtons, ConfirmationMessage } from "./ConfirmationButtons";
import { ExchangeCard } from "./ExchangeCard";
import { ExchangeDetails } from "./ExchangeDetails";
import type { ExchangeConfirmation } from "./usePromptConfirmationForExchangeContainer";

interface Props {
  confirmation: ExchangeConfirmation;
  onEdit: () => void;
}

/** The exchange as it will be, in the wide layout. */
export const ExchangeCryptoConfirmScreenWide = observer(function ExchangeCryptoConfirmScreenWide({
  confirmation,
  onEdit,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const { quote } = confirmation;
  return (
    <SafeAreaScrollView insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      <Card>
        <WideBackButton title={strings["screenTitle.exchangeConfirm"]} onPress={onEdit} />
        <Columns>
          <Column>
            <ExchangeCard crypto={quote.currencyFrom} value={quote.valueFrom} />
            <Arrow>
              <ArrowRightSmall color={palette.info} />
            </Arrow>
            <ExchangeCard crypto={quote.currencyTo} value={quote.valueTo} />
          </Column>
          <Column>
            <ExchangeDetails quote={quote} />
            <ConfirmationMessage confirmation={confirmation} />
          </Column>
        </Columns>
        <Buttons>
          <ConfirmationButtons confirmation={confirmation} onEdit={onEdit} style={styles.button} />
        </Buttons>
      </Card>
    </SafeAreaScrollView>
  );
});

const Card = variance(View)(({ palette }) => ({
  root: { flexGrow: 1, gap: 25, padding: 30, borderRadius: 10, backgroundColor: palette.uiPrimary },
}));

const Columns = variance(View)(() => ({ root: { flexDirection: "row", gap: 20 } }));

const Column = variance(View)(() => ({ root: { flex: 1, gap: 15 } }));

const Arrow = variance(View)(() => ({ root: { alignSelf: "center", transform: [{ rotate: "90deg" }] } }));

const Buttons = variance(View)(() => ({
  root: { flexGrow: 1, flexDirection: "row", alignItems: "flex-end", gap: 20 },
}));

const styles = StyleSheet.create({
  button: { flex: 1 },
});
