/*
 * Icons that report a state: success, failure, warning, waiting and help. Plain ones wrap a Lucide
 * drawing and follow the theme's text colour unless the caller passes another. The badges made by
 * `badge` have a fixed background from the light palette, and only their outer ring follows the
 * current colour.
 */
import { lightPalette } from "common/views";
import Check from "lucide-react-native/icons/check";
import CircleCheck from "lucide-react-native/icons/circle-check";
import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import CircleX from "lucide-react-native/icons/circle-x";
import Clock from "lucide-react-native/icons/clock";
import FaceSlightlyFrowning from "lucide-react-native/icons/face-slightly-frowning";
import FaceSlightlySmiling from "lucide-react-native/icons/face-slightly-smiling";
import GlobeX from "lucide-react-native/icons/globe-x";
import Info from "lucide-react-native/icons/info";
import Triangle from "lucide-react-native/icons/triangle";
import TriangleExclamationPoint from "lucide-react-native/icons/triangle-exclamation-point";
import X from "lucide-react-native/icons/x";
import type { ReactNode } from "react";
import { Circle, G, Path, Svg, type SvgProps } from "react-native-svg";
import { icon } from "./Icon";

/**
 * Several names share a drawing and differ at most in size. `RoundedCancel` and `CircleCrossSvg`
 * are identical, and `ErrorMessageSvg` is the same cross at 24.
 */
export const CheckSvg = icon(Check);
export const TickSvg = icon(Check, 16);
export const RoundedCheck = icon(CircleCheck);
export const RoundedCancel = icon(CircleX);
export const RoundedClock = icon(Clock);
export const CircleCrossSvg = icon(CircleX);
export const InfoSvg = icon(Info);
export const HelpSvg = icon(CircleQuestionMark);
export const WarningSvg = icon(TriangleExclamationPoint);
export const ShapedTriangleSvg = icon(Triangle);
export const SmileSvg = icon(FaceSlightlySmiling);
export const SadSmileSvg = icon(FaceSlightlyFrowning);

/**
 * At 24, the size of Lucide's own grid, lines are exactly 2 points thick.
 */
export const CheckMessageSvg = icon(CircleCheck, 24);
export const InfoMessageSvg = icon(Info, 24);
export const WarningMessageSvg = icon(TriangleExclamationPoint, 24);
export const ErrorMessageSvg = icon(CircleX, 24);
/**
 * Has no grey of its own. The colour comes from the caller or the theme, as for other icons.
 */
export const CrossGraySvg = icon(X, 16);

/** Has thin lines, because it is shown large. */
export const GlobeErrorSvg = icon((props) => <GlobeX strokeWidth={1} {...props} />, 98);

/**
 * Only the picture: a faint full circle, and a quarter of it from the top to the right in full
 * strength. Nothing here turns it, so the motion has to come from around the icon.
 */
export const SpinnerSvg = icon((props) => (
  <Svg viewBox="0 0 24 24" fill="none" stroke="currentColor" strokeWidth={2.5} {...props}>
    <Circle cx={12} cy={12} r={10} opacity={0.2} />
    <Path d="M12 2a10 10 0 0 1 10 10" strokeLinecap="round" />
  </Svg>
));

/**
 * Draws a badge for the lower right corner of the product's logo. A ring in the current colour separates it from the
 * logo.
 */
function badge(background: string, symbol: ReactNode) {
  // The circles have radii of 19 and 15, which leaves a ring 4 units wide. The group hands its
  // white, round lines down to the symbol, which can override them.
  return icon(
    (props: SvgProps) => (
      <Svg viewBox="0 0 38 38" fill="none" {...props}>
        <Circle cx={19} cy={19} r={19} fill="currentColor" />
        <Circle cx={19} cy={19} r={15} fill={background} />
        <G stroke="#ffffff" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round">
          {symbol}
        </G>
      </Svg>
    ),
    38,
  );
}

/**
 * The palette is read once, when the module loads, so these backgrounds stay the same in both
 * themes.
 */
export const CheckRoundedSVG = badge(lightPalette.success, <Path d="m12.5 19.5 4.5 4.5 8.5-9" />);
/**
 * The dot of the exclamation mark is a line of 0.1 units, which the round ends turn into a dot 3
 * units wide.
 */
export const ErrorLabelSvg = badge(lightPalette.error, <Path d="M19 11.5v8.5M19 26v.1" />);
/**
 * A filled shape, so it turns off the group's line, which would otherwise make the cone thicker
 * and close its gaps.
 */
export const MaintenanceCone = badge(
  lightPalette.attention,
  <Path
    fill="#ffffff"
    strokeWidth={0}
    d="M17.6 10.6a1.4 1.4 0 0 1 2.8 0l.9 3.4h-4.6ZM16 16.4h6l.9 3.2h-7.8ZM14.5 22h9l.6 2h2.4a1 1 0 0 1 1 1v1a1 1 0 0 1-1 1h-15a1 1 0 0 1-1-1v-1a1 1 0 0 1 1-1h2.4Z"
  />,
);
