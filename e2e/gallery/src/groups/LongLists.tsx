/*
 * Shows the same 1000 generated currencies in two lists that differ only in how costly a row is.
 * The data is built once when the module loads, so generating it isn't part of rendering. Both
 * exported components pass a title and a row renderer to one shared list component, which means
 * that a difference in measurements comes from the rows.
 */
import { useTheme } from "common/views";
import type { ReactElement } from "react";
import { Text, View } from "react-native";
import { type CurrencySelectionListItemData, MdCurrencyListItem, SafeAreaFlatList } from "ui";
import { Sample } from "../Sample";
import { Screen } from "../Screen";

/**
 * The rows repeat these ten codes in order, so neighbouring rows differ in their code.
 */
const CODES = ["BTC", "ETH", "USDT", "BNB", "SOL", "DOGE", "TRX", "LTC", "BCH", "LINK"] as const;
const DOLLAR = { code: "USD", name: "US Dollar", fractionDigits: 2 };

/**
 * Each value follows from the index alone, so every run shows the same rows. For example, index 12
 * takes code 12 % 10 = 2, which is USDT, and gets the name "USDT 13", the value "0.12" and the
 * rate 112.
 */
const rows = Array.from({ length: 1000 }, (_, index): CurrencySelectionListItemData => {
  // The remainder lies between 0 and 9, so the fallback never applies at run time.
  const code = CODES[index % CODES.length] ?? "BTC";
  // 31 points on two overlapping waves, which stay within 25 of 100 + index. The index also shifts
  // the slow wave, so neighbouring rows have different curves.
  const history = Array.from({ length: 31 }, (_, day) => ({
    value: 100 + index + 20 * Math.sin((day + index) / 4) + 5 * Math.cos(day * 2),
  }));
  return {
    id: String(index),
    cryptoCurrency: { code, name: `${code} ${index + 1}`, fractionDigits: 8 },
    value: String(index / 100),
    valueCurrency: DOLLAR,
    getFiatCurrency: () => DOLLAR,
    // Returns the same array on each call, so reading the chart data costs no computation while
    // scrolling.
    getChartData: () => history,
    getRate: () => 100 + index,
    getDiff: () => Math.sin(index) / 10,
  };
});

/**
 * One function for all rows, so the press handler keeps its identity between renders.
 */
function ignore(): void {}

/** Use this to measure how smoothly a long list scrolls with complex rows. */
export function LongCurrencyList() {
  return (
    <LongList
      title="SafeAreaFlatList of MdCurrencyListItem"
      renderRow={(data) => <MdCurrencyListItem data={data} valueShown onPress={ignore} />}
    />
  );
}

/** Use this to measure the cost of the list itself, because its rows are simple. */
export function LongTextList() {
  const { palette } = useTheme();
  return (
    <LongList
      title="SafeAreaFlatList of texts"
      renderRow={({ cryptoCurrency }) => (
        <View style={{ height: 61, justifyContent: "center", paddingHorizontal: 15 }}>
          <Text style={{ fontSize: 16, color: palette.textMain }}>{cryptoCurrency.name}</Text>
        </View>
      )}
    />
  );
}

/**
 * Both lists carry the same test ID, so a test can scroll either of them in the same way. The keys
 * are the row indexes as strings and therefore unique.
 */
function LongList({
  title,
  renderRow,
}: {
  title: string;
  renderRow: (data: CurrencySelectionListItemData) => ReactElement;
}) {
  return (
    <Sample title={title}>
      <Screen height={700}>
        <SafeAreaFlatList
          testID="long-list"
          data={rows}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => renderRow(item)}
        />
      </Screen>
    </Sample>
  );
}
