/*
 * Draws the rate curve and lets the user read it with a cursor moved by touch, keys or
 * accessibility actions. The cursor hook provides its position in two forms: shared values, which
 * move the line, the dot and the tooltip without rendering, and a plain number, from which
 * rendering derives the texts. The curve, the overlays and the touch layer share one coordinate
 * system that starts at the top left corner, so positions need no conversion between them.
 */
import { RateHistoryPeriod } from "api";
import { currencyGraphFormatter } from "common";
import { useDateFormatting, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useId, useMemo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";
import { Defs, LinearGradient, Path, Stop, Svg } from "react-native-svg";
import { MoneyText } from "ui";
import {
  CHART_HEIGHT,
  type CurrencyGraphData,
  getGraphY,
  getRateAndTimeAt,
  toSvgPath,
} from "./currencyGraph";
import { useGraphCursor } from "./useGraphCursor";

interface Props {
  graph: CurrencyGraphData;
  /**
   * Must be greater than 0, because the cursor's place is divided by it. CurrencyGraph renders
   * this component only then.
   */
  width: number;
  period: RateHistoryPeriod;
  fiatCode?: string;
}

const TOOLTIP_WIDTH = 130;
const TOOLTIP_HEIGHT = 40;
const OFFSET_FROM_LINE_BY_X = 6;
const OFFSET_FROM_LINE_BY_Y = 10;
const CURSOR = 11;
/** How far an arrow key moves the cursor, as a fraction of the graph's width. */
const KEY_STEP = 0.02;
/**
 * Keys that aren't listed give undefined and are ignored, so they keep their usual effect.
 */
const KEY_DIRECTIONS: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

/** The curve, with a cursor that the user can move. A tooltip shows the rate at the cursor. */
export const Graph = observer(function Graph({ graph, width, period, fiatCode = "" }: Props) {
  const strings = useStrings();
  const formatTime = useFormatTooltipDate();
  const { x, isRead, place, gesture, moveBy } = useGraphCursor(width);
  const { rate, time } = getRateAndTimeAt(graph, place, width);
  const rateText = `${currencyGraphFormatter(rate, graph.minRate, graph.maxRate)} ${fiatCode}`;
  const timeText = formatTime(time, period);

  const { points } = graph;
  // Computed from the shared x and not from place, so that the dot stays on the curve between
  // renders. The points are a dependency because a new graph changes the height at the same x.
  const y = useDerivedValue(() => getGraphY(points, x.value), [points, x]);
  const line = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }] }), [x]);
  // Moves the dot back by half its size, so that its centre and not its corner lies on the curve.
  // At x = 100 its left edge is at 94.5.
  const dot = useAnimatedStyle(
    () => ({ transform: [{ translateX: x.value - CURSOR / 2 }, { translateY: y.value - CURSOR / 2 }] }),
    [x, y],
  );
  const tooltip = useAnimatedStyle(() => {
    // The tooltip stands to the right of the line if it fits and to the left otherwise. With a
    // width of 350, x = 214 just fits, as 214 + 130 + 6 = 350. At x = 215 it moves to 215 - 136 =
    // 79 and ends at 209, again 6 away from the line. Vertically it starts 50 above the curve,
    // which is the margin that CurrencyGraph leaves for it.
    const hasRoom = x.value + TOOLTIP_WIDTH + OFFSET_FROM_LINE_BY_X <= width;
    return {
      opacity: withTiming(isRead.value ? 1 : 0),
      transform: [
        { translateX: x.value + (hasRoom ? OFFSET_FROM_LINE_BY_X : -TOOLTIP_WIDTH - OFFSET_FROM_LINE_BY_X) },
        { translateY: y.value - TOOLTIP_HEIGHT - OFFSET_FROM_LINE_BY_Y },
      ],
    };
  }, [x, y, isRead, width]);

  // Keys and accessibility actions share this step. With a width of 350 it is 7, so 50 steps cross
  // the whole graph.
  const step = KEY_STEP * width;
  const keys = {
    onKeyDown: ({ key }: { key: string }) => {
      const direction = KEY_DIRECTIONS[key];
      if (direction !== undefined) {
        moveBy(direction * step);
      }
    },
  };
  // The touch layer comes last to lie above the overlays, which also ignore pointers themselves.
  // It reports the position as a percentage, so a place of 175 in a width of 350 reads as 50. The
  // tooltip is hidden from screen readers because the touch layer already announces the same rate
  // and time.
  return (
    <View style={{ width, height: CHART_HEIGHT }}>
      <Curve graph={graph} width={width} />
      <Line style={line} pointerEvents="none" />
      <Dot style={dot} pointerEvents="none" />
      <Tooltip style={tooltip} pointerEvents="none" aria-hidden>
        <Rate numberOfLines={1} adjustsFontSizeToFit>
          {rateText}
        </Rate>
        <Time numberOfLines={1} adjustsFontSizeToFit>
          {timeText}
        </Time>
      </Tooltip>
      {/*
       * This view covers the whole curve and handles touches, so that their positions are relative to the curve.
       * Vertical swipes still scroll the page.
       */}
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View
          testID="rate_graph"
          style={StyleSheet.absoluteFill}
          focusable
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={strings["currencyGraph.smHeader.market"]}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={Math.round((place / width) * 100)}
          aria-valuetext={`${rateText}, ${timeText}`}
          accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
          onAccessibilityAction={({ nativeEvent: { actionName } }) =>
            moveBy(actionName === "increment" ? step : -step)
          }
          {...keys}
        />
      </GestureDetector>
    </View>
  );
});

/** A separate component, so that it doesn't re-render when the cursor moves. */
const Curve = observer(function Curve({ graph, width }: Pick<Props, "graph" | "width">) {
  const { palette } = useTheme();
  // On the web, ids are shared by the whole page, so a fixed one would clash if two graphs were
  // mounted.
  const gradientId = `rate-graph-${useId()}`;
  // Used twice. The stroke takes the open path, while the fill adds the two lower corners and
  // closes it, so that the sides and the bottom get no outline. Skipping renders relies on the
  // caller passing the same graph object, which CurrencyGraph memoizes.
  const path = useMemo(() => toSvgPath(graph), [graph]);
  return (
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
  );
});

function useFormatTooltipDate() {
  const strings = useStrings();
  const { formatDate, formatTime, formatWeekDay } = useDateFormatting();
  return (time: number, period: RateHistoryPeriod): string => {
    switch (period) {
      case RateHistoryPeriod.Day: {
        // Compares with the last local midnight in milliseconds. The period can reach back past
        // it: at 10:00, a point from 09:00 counts as today and one from 23:00 as yesterday.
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

/**
 * Left and top stay 0 here and in the dot and the tooltip, so that the animated translation alone
 * is the position.
 */
const Line = variance(Animated.View)(({ palette }) => ({
  root: {
    position: "absolute",
    top: 0,
    left: 0,
    width: 1,
    height: CHART_HEIGHT,
    backgroundColor: palette.primary,
  },
}));

const Dot = variance(Animated.View)(({ palette }) => ({
  root: {
    position: "absolute",
    top: 0,
    left: 0,
    width: CURSOR,
    height: CURSOR,
    borderWidth: 2,
    borderColor: palette.primary,
    borderRadius: CURSOR / 2,
    backgroundColor: palette.background,
  },
}));

/**
 * The size is fixed because the check for room relies on it, so long texts shrink instead. Two
 * lines of 14 and a padding of 5 above and below take 38 of the 40 available.
 */
const Tooltip = variance(Animated.View)(({ palette }) => ({
  root: {
    position: "absolute",
    top: 0,
    left: 0,
    justifyContent: "center",
    width: TOOLTIP_WIDTH,
    height: TOOLTIP_HEIGHT,
    padding: 5,
    borderRadius: 4,
    backgroundColor: palette.primary,
  },
}));

const Rate = variance(MoneyText)(({ fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 12, lineHeight: 14, color: "#fff" },
}));

const Time = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 11, lineHeight: 14, color: "#fff" },
}));
