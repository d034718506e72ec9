import { RateHistoryPeriod } from "api";
import { currencyGraphFormatter } from "common";
import { useDateFormatting, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useId, useMemo, useState } from "react";
import { type GestureResponderEvent, StyleSheet, Text, View } from "react-native";
import { Defs, LinearGradient, Path, Stop, Svg } from "react-native-svg";
import { CHART_HEIGHT, type CurrencyGraphData, readGraph, toPath } from "./currencyGraph";

interface Props {
  graph: CurrencyGraphData;
  width: number;
  period: RateHistoryPeriod;
  fiatCode?: string;
}

const TOOLTIP_WIDTH = 130;
const TOOLTIP_HEIGHT = 40;
const OFFSET_FROM_LINE_BY_X = 6;
const OFFSET_FROM_LINE_BY_Y = 10;
const CURSOR = 11;
/** A part of the width for each press of an arrow key. */
const KEY_STEPS: Partial<Record<string, number>> = { ArrowLeft: -0.02, ArrowRight: 0.02 };

/** The curve, and what it says where the finger, the mouse or the arrow keys are. */
export const Graph = observer(function Graph({ graph, width, period, fiatCode = "" }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const gradientId = `rate-graph-${useId()}`;
  const path = useMemo(() => toPath(graph), [graph]);
  const formatTime = useFormatTooltipDate();
  const [place, setPlace] = useState<number>();
  const x = Math.min(Math.max(place ?? width, 0), width);
  const { y, rate, time } = readGraph(graph, x, width);
  const rateText = `${currencyGraphFormatter(rate, graph.minRate, graph.maxRate)} ${fiatCode}`;
  const timeText = formatTime(time, period);

  const follow = ({ nativeEvent: { locationX } }: GestureResponderEvent) => setPlace(locationX);
  const mouse = {
    onPointerMove: ({ nativeEvent }: { nativeEvent: { offsetX?: number; pointerType?: string } }) =>
      nativeEvent.pointerType === "mouse" && setPlace(nativeEvent.offsetX),
    onPointerLeave: ({ nativeEvent }: { nativeEvent: { pointerType?: string } }) =>
      nativeEvent.pointerType === "mouse" && setPlace(undefined),
    onKeyDown: ({ key }: { key: string }) => {
      const step = KEY_STEPS[key];
      if (step !== undefined) {
        setPlace(Math.min(Math.max(x + step * width, 0), width));
      }
    },
  };
  return (
    <View style={{ width, height: CHART_HEIGHT }}>
      <Svg width={width} height={CHART_HEIGHT} fill="none" aria-hidden>
        <Defs>
          <LinearGradient id={gradientId} x1="50%" y1="0%" x2="50%" y2="100%">
            <Stop offset="10%" stopColor={palette.primary} stopOpacity={0.6} />
            <Stop offset="100%" stopColor={palette.background} stopOpacity={0.3} />
          </LinearGradient>
        </Defs>
        <Path d={`${path} L ${width} ${CHART_HEIGHT} L 0 ${CHART_HEIGHT} Z`} fill={`url(#${gradientId})`} />
        <Path d={path} stroke={palette.primary} strokeWidth={1} />
      </Svg>
      <Line style={{ left: x }} pointerEvents="none" />
      <Dot style={{ left: x - CURSOR / 2, top: y - CURSOR / 2 }} pointerEvents="none" />
      {place !== undefined && (
        <Tooltip
          pointerEvents="none"
          style={{
            top: y - TOOLTIP_HEIGHT - OFFSET_FROM_LINE_BY_Y,
            left:
              x + TOOLTIP_WIDTH + OFFSET_FROM_LINE_BY_X > width
                ? x - TOOLTIP_WIDTH - OFFSET_FROM_LINE_BY_X
                : x + OFFSET_FROM_LINE_BY_X,
          }}
        >
          <Rate numberOfLines={1}>{rateText}</Rate>
          <Time numberOfLines={1}>{timeText}</Time>
        </Tooltip>
      )}
      {/* Topmost, so that places are always those on the curve. */}
      <View
        testID="rate_graph"
        style={StyleSheet.absoluteFill}
        focusable
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={strings["currencyGraph.smHeader.market"]}
        accessibilityValue={{ text: `${rateText}, ${timeText}` }}
        onStartShouldSetResponder={() => true}
        onResponderGrant={follow}
        onResponderMove={follow}
        {...mouse}
      />
    </View>
  );
});

function useFormatTooltipDate() {
  const strings = useStrings();
  const { formatDate, formatTime, formatWeekDay } = useDateFormatting();
  return (time: number, period: RateHistoryPeriod): string => {
    switch (period) {
      case RateHistoryPeriod.Day: {
        const isToday = time >= new Date().setHours(0, 0, 0, 0);
        return `${strings[isToday ? "rateHistoryPeriod.day" : "rateHistoryPeriod.yesterday"]} ${formatTime(time)}`;
      }
      case RateHistoryPeriod.Week:
        return formatWeekDay(time);
      default:
        return formatDate(time);
    }
  };
}

const Line = variance(View)(({ palette }) => ({
  root: { position: "absolute", top: 0, width: 1, height: CHART_HEIGHT, backgroundColor: palette.primary },
}));

const Dot = variance(View)(({ palette }) => ({
  root: {
    position: "absolute",
    width: CURSOR,
    height: CURSOR,
    borderWidth: 2,
    borderColor: palette.primary,
    borderRadius: CURSOR / 2,
    backgroundColor: palette.background,
  },
}));

const Tooltip = variance(View)(({ palette }) => ({
  root: {
    position: "absolute",
    justifyContent: "center",
    width: TOOLTIP_WIDTH,
    height: TOOLTIP_HEIGHT,
    padding: 5,
    borderRadius: 4,
    backgroundColor: palette.primary,
  },
}));

const Rate = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 12, lineHeight: 14, color: "#fff" },
}));

const Time = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 11, lineHeight: 14, color: "#fff" },
}));
