/*
 * Arrow and chevron icons made from Lucide drawings with `icon`, and a tooltip pointer drawn by
 * hand.
 */
import ArrowDown from "lucide-react-native/icons/arrow-down";
import ArrowDownUp from "lucide-react-native/icons/arrow-down-up";
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import ArrowRight from "lucide-react-native/icons/arrow-right";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { Path, Svg } from "react-native-svg";
import { icon } from "./Icon";

export const ArrowLeftSvg = icon(ArrowLeft);
/**
 * The names don't tell chevrons from arrows with a shaft. This one, `ArrowRightSvg` and
 * `ArrowDownWideSvg` are chevrons, while `ArrowRightBigSVG` has a shaft.
 */
export const ArrowLeftWide = icon(ChevronLeft);
export const ArrowRightSvg = icon(ChevronRight);
/**
 * Has a shaft, whereas `ArrowRightSmallSvg` is a chevron of the same size, so the two can't
 * replace each other.
 */
export const ArrowRightSmall = icon(ArrowRight, 16);
export const ArrowRightSmallSvg = icon(ChevronRight, 16);
export const ArrowRightBigSVG = icon(ArrowRight);
export const ArrowDownSvg = icon(ArrowDown);
export const ArrowDownWideSvg = icon(ChevronDown);
export const ArrowUpDownSvg = icon(ArrowDownUp);

/** The arrow below a tooltip. It points to the thing that the tooltip explains. */
export const ArrowTooltipDownSvg = icon(
  (props) => (
    <Svg viewBox="0 0 16 8" fill="none" {...props}>
      <Path d="M0 0h16L9.4 7.2a1.9 1.9 0 0 1-2.8 0z" fill="currentColor" />
    </Svg>
  ),
  16,
  8,
);
