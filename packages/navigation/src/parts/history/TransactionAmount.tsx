import { formatCryptoValue } from "common";
import { variance } from "common/views";
import type { StyleProp, TextStyle } from "react-native";
import { MoneyText } from "ui";
import type { HistoryListItemData } from "./useProceedTransaction";

interface Props extends Pick<HistoryListItemData, "cryptoCode" | "cryptoValue" | "cryptoFractionDigits"> {
  style?: StyleProp<TextStyle>;
}

/** What arrived or left. Its sign says so as well: not everybody tells the colours apart. */
export function TransactionAmount({ cryptoCode, cryptoValue, cryptoFractionDigits, style }: Props) {
  const isPayment = cryptoValue.startsWith("-");
  return (
    <Amount isPayment={isPayment} style={style}>
      {!isPayment && "+"}
      {formatCryptoValue(cryptoValue, cryptoFractionDigits)} {cryptoCode}
    </Amount>
  );
}

const Amount = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    flexShrink: 0,
    marginLeft: "auto",
    fontVariant: ["tabular-nums"],
    color: palette.success,
  },
  isPayment: { color: palette.error },
}));
