import { RateHistoryPeriod } from "api";
import { variance } from "common/views";
import type { TextKey } from "core";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { FADE_DURATION, FADE_IN, Spinner, TabRow } from "ui";
import type { CurrencyBindingStateService } from "./CurrencyBindingStateService";
import { CHART_HEIGHT, toCurrencyGraphData } from "./currencyGraph";
import { Graph } from "./Graph";

interface Props {
  state: CurrencyBindingStateService;
  width: number;
  onPeriodChange: (period: RateHistoryPeriod) => void;
}

const MIN_POINTS = 3;

const TABS: { period: RateHistoryPeriod; text: TextKey; testID?: string }[] = [
  { period: RateHistoryPeriod.Day, text: "currencyScreen.tab.day" },
  { period: RateHistoryPeriod.Week, text: "currencyScreen.tab.week" },
  { period: RateHistoryPeriod.Month, text: "currencyScreen.tab.month" },
  { period: RateHistoryPeriod.Year, text: "currencyScreen.tab.year" },
  { period: RateHistoryPeriod.All, text: "currencyScreen.tab.all" },
];

/** Shows how the rate of a currency has changed. The user can choose the period. */
export const CurrencyGraph = observer(function CurrencyGraph({ state, width, onPeriodChange }: Props) {
  const { rateHistory, isGraphLoading, period, baseFiatCurrency } = state;
  const graph = useMemo(() => toCurrencyGraphData(rateHistory, width), [rateHistory, width]);
  return (
    <View>
      <Block>
        {graph && width > 0 && graph.points.length >= MIN_POINTS ? (
          <Animated.View key={period} style={styles.layer}>
            <Graph graph={graph} width={width} period={period} fiatCode={baseFiatCurrency?.code} />
          </Animated.View>
        ) : (
          isGraphLoading && (
            <Animated.View style={[styles.layer, styles.late]} pointerEvents="none">
              <Spinner />
            </Animated.View>
          )
        )}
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
  // Leave room for the tooltip, which extends above the curve.
  root: { height: CHART_HEIGHT, marginTop: 50, marginBottom: 20, zIndex: 1 },
}));

const styles = css.create({
  // Fade this layer in but not out, because browsers would show the fading layer on top of the next page.
  layer: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", ...FADE_IN },
  // Don't show the spinner if the graph loads quickly.
  late: { animationDelay: FADE_DURATION, animationFillMode: "backwards" },
});
