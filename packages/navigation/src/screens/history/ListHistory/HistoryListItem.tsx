/*
 * Renders one transaction as a pressable row with the currency's logo, name and amount above its
 * kind, time and status. `useProceedTransaction` turns the raw item into the values shown, while a
 * press hands the raw item back. The row takes its height from `getRowHeight`, which the list also
 * uses to calculate offsets, so the two must not diverge.
 */
import { variance } from "common/views";
import type { AggregationItem } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View } from "react-native";
import { CurrencyCircleLogo, scaleHeightWithFont, TouchableListItem, TransactionIcon } from "ui";
import { TransactionAmount, useFormatTransactionTime, useProceedTransaction } from "../../../parts";
import { TransactionStatus } from "../TransactionStatus";

interface Props {
  item: AggregationItem;
  /**
   * Counts from 0, unlike the number that the list puts into `testID`: the row `history-1-item`
   * contains `transaction_detail_faq_0_icon`.
   */
  index: number;
  testID: string;
  onPress: (item: AggregationItem) => void;
}

/** All rows have the same height, so that the list knows their positions without rendering the ones above. */
export const getRowHeight = () => scaleHeightWithFont(75);

export const HistoryListItem = observer(function HistoryListItem({ item, index, testID, onPress }: Props) {
  const formatTime = useFormatTransactionTime();
  const data = useProceedTransaction(item);
  return (
    <Row testID={testID} style={{ height: getRowHeight() }} onPress={() => onPress(item)}>
      <CurrencyCircleLogo code={data.cryptoCode} size={40} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Name numberOfLines={1}>{data.cryptoName}</Name>
          <TransactionAmount {...data} isWhole style={styles.amount} />
        </View>
        <View style={styles.line}>
          <TransactionIcon kind={data.kind} size={20} />
          <Time numberOfLines={3}>{formatTime(data.date)}</Time>
          <TransactionStatus status={data.status} testID={`transaction_detail_faq_${index}_icon`} />
        </View>
      </View>
    </Row>
  );
});

/**
 * Sets no height, because the component adds the scaled one when it renders. The border at the
 * bottom is part of that height.
 */
const Row = variance(TouchableListItem)(({ palette }) => ({
  root: {
    gap: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));

/**
 * A long name shrinks and is cut off, which leaves room for the amount.
 */
const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, lineHeight: 20, color: palette.textMain },
}));

const Time = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    flex: 1,
    fontSize: 12,
    // A long date next to a long status takes up to three lines. At this height, they fit into the row.
    lineHeight: 16,
    color: palette.textAdditional2,
  },
}));

/**
 * Before font scaling, the tallest content is 20 for the first line, a gap of 4 and three time
 * lines of 16. That makes 72, which fits into 75 less the border of 1.
 */
const styles = StyleSheet.create({
  lines: { flex: 1, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", gap: 5 },
  amount: { fontSize: 14, lineHeight: 20 },
});
