/*
 * Shows the icon, time and amount of one transaction in a row that can be pressed. The raw item
 * first goes through `useProceedTransaction`, and the icon, the time and the amount all take their
 * values from its result. The row grows to fill the strip around it, so the whole strip reacts to
 * a press.
 */
import { TouchableOpacity, variance } from "common/views";
import type { AggregationItem } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text } from "react-native";
import { TransactionIcon } from "ui";
import { TransactionAmount, useFormatTransactionTime, useProceedTransaction } from "../../../parts";

interface Props {
  transaction: AggregationItem;
  onPress: () => void;
}

export const WalletSlideTransactionBody = observer(function WalletSlideTransactionBody({
  transaction,
  onPress,
}: Props) {
  const formatTime = useFormatTransactionTime();
  const data = useProceedTransaction(transaction);
  return (
    <Row onPress={onPress}>
      <TransactionIcon kind={data.kind} size={22} />
      <DateText>{formatTime(data.date)}</DateText>
      <TransactionAmount {...data} isWhole style={styles.amount} />
    </Row>
  );
});

/** On small phones, a long amount wraps onto its own line. */
const Row = variance(TouchableOpacity)(() => ({
  root: {
    flexGrow: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    columnGap: 10,
    paddingHorizontal: 15,
  },
}));

/**
 * `flexShrink` lets a long date break within the row instead of running past its edge.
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

/**
 * Uses the same font size and line height as `DateText`, so that both texts look alike.
 */
const styles = StyleSheet.create({ amount: { fontSize: 12, lineHeight: 15 } });
