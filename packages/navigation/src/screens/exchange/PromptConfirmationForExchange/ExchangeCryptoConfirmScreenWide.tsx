/*
 * Arranges the same parts as the phone's screen in two columns, with the summary on the left and
 * the details and error on the right. The buttons follow in a row below. All data and actions come
 * from `confirmation`, and the back button shares its `onEdit` with the edit button.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { FormError, PageCard, WideBackButton } from "ui";
import { ConfirmationButtons } from "./ConfirmationButtons";
import { ExchangeDetails } from "./ExchangeDetails";
import { ExchangeSummary } from "./ExchangeSummary";
import type { ExchangeConfirmation } from "./usePromptConfirmationForExchangeContainer";

/** The wide layout's screen for confirming an exchange. */
export const ExchangeCryptoConfirmScreenWide = observer(function ExchangeCryptoConfirmScreenWide({
  confirmation,
}: {
  confirmation: ExchangeConfirmation;
}) {
  const strings = useStrings();
  const { quote } = confirmation;
  return (
    <PageCard>
      <WideBackButton title={strings["screenTitle.exchangeConfirm"]} onPress={confirmation.onEdit} />
      <Columns>
        <Column>
          <ExchangeSummary quote={quote} />
        </Column>
        <Column>
          <ExchangeDetails quote={quote} />
          <FormError>{confirmation.error}</FormError>
        </Column>
      </Columns>
      <Buttons>
        <ConfirmationButtons confirmation={confirmation} style={styles.button} />
      </Buttons>
    </PageCard>
  );
});

const Columns = variance(View)(() => ({ root: { flexDirection: "row", gap: 20 } }));

const Column = variance(View)(() => ({ root: { flex: 1, gap: 15 } }));

/**
 * Takes up the height that is left and aligns its content to the end, which puts the buttons at
 * the bottom of the card.
 */
const Buttons = variance(View)(() => ({
  root: { flexGrow: 1, flexDirection: "row", alignItems: "flex-end", gap: 20 },
}));

/**
 * `ConfirmationButtons` returns a fragment, so its buttons are direct children of the row and
 * `flex: 1` makes them equally wide.
 */
const styles = StyleSheet.create({
  button: { flex: 1 },
});
