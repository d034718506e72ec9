import { RateHistoryPeriod } from "api";
import { variance } from "common/views";
import type { TextKey } from "core";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Spinner, TabRow } from "ui";
import type { CurrencyBindingStateService } from "./CurrencyBindingStateService";
import { CHART_HEIGHT, toCurrencyGraphData } from "./currencyGraph";
import { Graph } from "./Graph";

interface Props {
  state: CurrencyBindingStateService;
  width: number;
  onPeriodChange: (period: RateHistoryPeriod) => void;
}

const FEWEST_POINTS = 3;
const FADE_DURATION = 300;

const TABS: { period: RateHistoryPeriod; text: TextKey; testID?: string }[] = [
  { period: RateHistoryPeriod.Day, text: "currencyScreen.tab.day" },
  { period: RateHistoryPeriod.Week, text: "currencyScreen.tab.week" },
  { period: RateHistoryPeriod.Month, text: "currencyScreen.tab.month" },
  { period: RateHistoryPeriod.Year, text: "currencyScreen.tab.year" },
  { period: RateHistoryPeriod.All, text: "currencyScreen.tab.all" },
];

/** How the rate of a currency moved, for a choice of periods. */
export const CurrencyGraph = observer(function CurrencyGraph({ state, width, onPeriodChange }: Props) {
  const { rateHistory, isGraphLoading, period, baseFiatCurrency } = state;
  const graph = useMemo(() => toCurrencyGraphData(rateHistory, width), [rateHistory, width]);
  return (
    <View>
      <Block>
        {graph && graph.points.length >= FEWEST_POINTS && (
          <Graph key={period} graph={graph} width={width} period={period} fiatCode={baseFiatCurrency?.code} />
        )}
        <Cover
          pointerEvents="none"
          style={[styles.fading, { opacity: isGraphLoading && !graph ? 1 : 0 }]}
          aria-hidden
        >
          <Spinner />
        </Cover>
      </Block>
      <TabRow
        items={TABS}
        active={(tab) => tab.period === period}
        idKey={(tab) => tab.period}
        textKey={({ text }) => text}
        onPress={(tab) => onPeriodChange(tab.period)}
      />
    </View>
  );
});

const Block = variance(View)(() => ({
  // The tooltip rises above the curve.
  root: { height: CHART_HEIGHT, marginTop: 30, marginBottom: 20, zIndex: 1 },
}));

const Cover = variance(Animated.View)(({ palette }) => ({
  root: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: palette.background,
  },
}));

const styles = { fading: { transitionProperty: "opacity", transitionDuration: FADE_DURATION } } as const;
