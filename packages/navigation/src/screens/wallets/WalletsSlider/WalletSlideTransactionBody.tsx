/*
 * Draws one transaction as a single line: icon, date, and a signed, coloured amount with its
 * currency code. `useProceedTransaction` prepares the values, and the observer redraws the line
 * when the currency store learns more about the currency. Without `onPress` the line is disabled
 * and isn't announced as a button.
 */
import { formatCryptoValue } from "common";
import { TouchableOpacity, useDateFormatting, variance } from "common/views";
import type { AggregationItem } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { MoneyText, TransactionIcon } from "ui";
import { useProceedTransaction } from "./useProceedTransaction";

interface Props {
  transaction: AggregationItem;
  onPress?: () => void;
}

export const WalletSlideTransactionBody = observer(function WalletSlideTransactionBody({
  transaction,
  onPress,
}: Props) {
  const { formatDateTimeWithoutYear } = useDateFormatting();
  const { cryptoCode, cryptoValue, date, decimals, kind } = useProceedTransaction(transaction);
  // The sign of the amount decides both colour and prefix: "-0.5" counts as a payment and gets no
  // plus, while "0.5" becomes "+0.5". Zero gets a plus too.
  const isPayment = cryptoValue.startsWith("-");
  return (
    <Row disabled={!onPress} accessibilityRole={onPress ? "button" : "none"} onPress={onPress}>
      <TransactionIcon kind={kind} size={22} />
      <DateText>{formatDateTimeWithoutYear(date)}</DateText>
      <Amount isPayment={isPayment}>
        {!isPayment && "+"}
        {formatCryptoValue(cryptoValue, decimals)} {cryptoCode}
      </Amount>
    </Row>
  );
});

const Row = variance(TouchableOpacity)(() => ({
  root: { flexGrow: 1, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 15 },
}));

/**
 * The date may shrink but the amount may not, so a narrow card shortens the date first.
 */
const DateText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 15,
    color: palette.textAdditional1,
  },
}));

const Amount = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    flexShrink: 0,
    marginLeft: "auto",
    fontSize: 12,
    lineHeight: 15,
    fontVariant: ["tabular-nums"],
    color: palette.success,
  },
  isPayment: { color: palette.error },
}));
