import { formatCryptoValue } from "common";
import { variance } from "common/views";
import { useBalanceCryptoValue } from "core";
import type { StyleProp, TextStyle } from "react-native";
import { MoneyText } from "ui";
import type { HistoryListItemData } from "./useProceedTransaction";

interface Props extends Pick<HistoryListItemData, "cryptoCode" | "cryptoValue" | "cryptoFractionDigits"> {
  /** Whether to show all digits instead of a shortened amount. */
  isWhole?: boolean;
  style?: StyleProp<TextStyle>;
}

/**
 * The amount of a transaction. It has a plus or minus sign as well as a colour, because not all users can tell the
 * colours apart.
 */
export function TransactionAmount({
  cryptoCode,
  cryptoValue,
  cryptoFractionDigits,
  isWhole = false,
  style,
}: Props) {
  const short = useBalanceCryptoValue(cryptoValue, cryptoFractionDigits);
  const isPayment = cryptoValue.startsWith("-");
  return (
    <Amount isPayment={isPayment} style={style}>
      {!isPayment && "+"}
      {isWhole ? formatCryptoValue(cryptoValue, cryptoFractionDigits) : short} {cryptoCode}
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
