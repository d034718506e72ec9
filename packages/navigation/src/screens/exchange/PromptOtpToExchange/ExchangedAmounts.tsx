/*
 * Lists the source and the target amount of a quote as two rows, with the source highlighted.
 */
import { formatCryptoValue } from "common";
import { type ExchangeQuote, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { MoneyText } from "ui";
import { CodeDetails, DetailsRow } from "../../../parts";

/** Shows the exchange that the one-time code will confirm. */
export const ExchangedAmounts = observer(function ExchangedAmounts({
  quote: { currencyFrom, valueFrom, currencyTo, valueTo },
}: {
  quote: ExchangeQuote;
}) {
  const strings = useStrings();
  const { currencyStore } = useRoot();
  // The quote holds amounts as plain strings without precision, so the decimals are looked up by
  // currency code. For a code that the store doesn't find, the formatter gets undefined instead.
  const formatAmount = (value: string, code: string) => (
    <MoneyText>{`${formatCryptoValue(value, currencyStore.getCryptoCurrency(code)?.decimals)} ${code}`}</MoneyText>
  );
  return (
    <CodeDetails>
      <DetailsRow
        isFirst
        isHighlighted
        label={strings["exchangeCrypto.from.label"]}
        value={formatAmount(valueFrom, currencyFrom)}
      />
      <DetailsRow label={strings["exchangeCrypto.to.label"]} value={formatAmount(valueTo, currencyTo)} />
    </CodeDetails>
  );
});
