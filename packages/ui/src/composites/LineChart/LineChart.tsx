/*
 * Turns a list of values into a small SVG line, with an optional gradient under it. The values are
 * scaled to the range between their own lowest and highest, converted to a path, and drawn in a
 * group that is shifted by the left and top margins. Without a line, nothing is rendered.
 */
import { useTheme } from "common/views";
import { memo, useId, useMemo } from "react";
import { Defs, G, LinearGradient, Path, Stop, Svg } from "react-native-svg";
import { bezierPath, normalize } from "./bezierPath";

export interface ChartPoint {
  readonly value: number;
}

interface Props {
  data?: readonly ChartPoint[];
  width: number;
  height: number;
  /** The margins between the line and the edges of the drawing. */
  offset?: { top?: number; right?: number; bottom?: number; left?: number };
  withGradient?: boolean;
  /**
   * Overrides single ends of the default gradient, which runs from left to right. Has no effect
   * without `withGradient`.
   */
  gradientDirection?: { x1?: string; y1?: string; x2?: string; y2?: string };
}

/** A small line chart without axes. */
export const LineChart = memo(function LineChart({
  data,
  width,
  height,
  offset: { top = 2, right = 0, bottom = 0, left = 0 } = {},
  withGradient = false,
  gradientDirection,
}: Props) {
  const { palette } = useTheme();
  // Browsers look up `url(#...)` in the whole page, so each chart needs an id of its own.
  const gradientId = `currency-gradient-${useId()}`;
  // Depends on the single margins, because an `offset` object written inline is new on every
  // render. Data that is changed in place isn't noticed.
  const line = useMemo(
    () => (data ? createLine(data, width - left - right, height - top - bottom) : ""),
    [data, width, height, top, right, bottom, left],
  );
  return line === "" ? null : (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none" aria-hidden>
      {withGradient && (
        <Defs>
          <LinearGradient id={gradientId} x1="0%" y1="0%" x2="100%" y2="0%" {...gradientDirection}>
            <Stop offset="0%" stopColor={palette.primary} stopOpacity={0.4} />
            <Stop offset="100%" stopColor={palette.background} stopOpacity={0.1} />
          </LinearGradient>
        </Defs>
      )}
      <G transform={`translate(${left} ${top})`}>
        {withGradient && (
          <Path d={`${line} L ${width} ${height} L 0 ${height}`} fill={`url(#${gradientId})`} />
        )}
        <Path
          d={line}
          stroke={palette.primary}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
});

function createLine(data: readonly ChartPoint[], width: number, height: number): string {
  // With fewer than two values, both limits are `NaN`, which never equals itself. The fractions
  // then pass through unchanged, and `bezierPath` returns "".
  const [lowest, highest, fractions] = normalize(data.map(({ value }) => value));
  // Equal values have no usable fractions, because their range is 0. In a height of 22, [5, 5]
  // becomes a line in the middle at y = 11, and [0, 0] one at the bottom at y = 22.
  const level = lowest === 0 ? 0 : 0.5;
  return bezierPath(width, height, lowest === highest ? fractions.map(() => level) : fractions);
}
