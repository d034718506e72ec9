import { RateHistoryPeriod } from "api";
import { variance } from "common/views";
import type { TextKey } from "core";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { FADE_DURATION, Spinner, TabRow } from "ui";
import type { CurrencyBindingStateService } from "./CurrencyBindingStateService";
import { CHART_HEIGHT, toCurrencyGraphData } from "./currencyGraph";
import { Graph } from "./Graph";

interface Props {
  state: CurrencyBindingStateService;
  width: number;
  onPeriodChange: (period: RateHistoryPeriod) => void;
}

const FEWEST_POINTS = 3;
const FADE_IN = FadeIn.duration(FADE_DURATION);
const FADE_OUT = FadeOut.duration(FADE_DURATION);
/** What is there in no time needs no sign that it loads. */
const LATE_FADE_IN = FadeIn.duration(FADE_DURATION).delay(FADE_DURATION);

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
        {graph && graph.points.length >= FEWEST_POINTS ? (
          <Fading key={period} entering={FADE_IN} exiting={FADE_OUT}>
            <Graph graph={graph} width={width} period={period} fiatCode={baseFiatCurrency?.code} />
          </Fading>
        ) : (
          isGraphLoading && (
            <Fading entering={LATE_FADE_IN} exiting={FADE_OUT} pointerEvents="none">
              <Spinner />
            </Fading>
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
  // The tooltip rises above the curve.
  root: { height: CHART_HEIGHT, marginTop: 50, marginBottom: 20, zIndex: 1 },
}));

const Fading = variance(Animated.View)(() => ({
  root: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
}));
