import { formatCryptoValue } from "common";
import { formatCurrencyShortDescription, useRoot, useStrings, type Withdrawal } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { MoneyText, useIsDimensions } from "ui";
import { DetailsBox, DetailsRow } from "../../../parts";

/** What the code confirms. */
export const WithdrawalDetails = observer(function WithdrawalDetails({
  withdrawal: { addressCurrency, addressNetwork, addressTo, amount, currency },
}: {
  withdrawal: Withdrawal;
}) {
  const strings = useStrings();
  const crypto = useRoot().currencyStore.getCryptoCurrency(currency);
  const entry = crypto?.options.currencies_out.find(
    (one) => one.network === addressNetwork && one.currency === addressCurrency,
  );
  return (
    <DetailsBox style={!useIsDimensions("lg") && styles.edgeToEdge}>
      <DetailsRow
        isFirst
        isHighlighted
        label={strings["sendCrypto.confirm.amount"]}
        value={<MoneyText>{`${formatCryptoValue(amount, crypto?.decimals)} ${currency}`}</MoneyText>}
      />
      <DetailsRow label={strings["sendCrypto.confirm.to"]} value={addressTo} />
      {entry && (
        <DetailsRow
          label={strings["sendCrypto.confirm.network"]}
          value={formatCurrencyShortDescription(entry.name, entry.contract_type)}
        />
      )}
    </DetailsBox>
  );
});

const styles = StyleSheet.create({
  /** Under the bar, which has a line of its own. */
  edgeToEdge: { marginTop: -15, marginHorizontal: -15, borderTopWidth: 0 },
});
