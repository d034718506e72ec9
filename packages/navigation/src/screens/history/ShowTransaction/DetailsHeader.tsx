/*
 * Lays out one side of a transaction next to the logo of its currency: the name and amount on the
 * first line, the kind, time and status on the second. Everything comes from the one side passed
 * in, so the two headers of an exchange don't depend on each other. An exchange leaves out the
 * status, which would otherwise appear in both.
 */
import { variance } from "common/views";
import { TransactionFilterKind } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View } from "react-native";
import { CurrencyCircleLogo, TransactionIcon } from "ui";
import { type HistoryListItemData, TransactionAmount, useFormatTransactionTime } from "../../../parts";
import { TransactionStatus } from "../TransactionStatus";

/**
 * Shows the currency, amount and time of a transaction. An exchange has two of these headers, one for each currency.
 */
export const DetailsHeader = observer(function DetailsHeader({ side }: { side: HistoryListItemData }) {
  const formatTime = useFormatTransactionTime();
  return (
    <Row>
      <CurrencyCircleLogo code={side.cryptoCode} size={40} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Name>{side.cryptoName}</Name>
          <TransactionAmount {...side} isWhole style={styles.amount} />
        </View>
        <View style={styles.line}>
          <TransactionIcon kind={side.kind} size={20} />
          <Time>{formatTime(side.date)}</Time>
          {side.kind !== TransactionFilterKind.Exchange && (
            <View style={styles.end}>
              <TransactionStatus status={side.status} isUpperCase />
            </View>
          )}
        </View>
      </View>
    </Row>
  );
});

const Row = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10, padding: 15 },
}));

const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textMain },
}));

/**
 * Can shrink, so that a long time wraps within its own text when space is short.
 */
const Time = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 20,
    color: palette.textAdditional2,
  },
}));

/**
 * The lines take all the width beside the logo, which gives the automatic left margin room to push
 * the status to the right edge. Parts that don't fit on a line wrap onto the next one.
 */
const styles = StyleSheet.create({
  lines: { flex: 1, gap: 4 },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 5 },
  end: { marginLeft: "auto" },
  amount: { fontSize: 16 },
});
