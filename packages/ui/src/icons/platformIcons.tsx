/*
 * Icons for devices, platforms and Telegram. The first group has one colour and the default size.
 * The second group has two: `color` for the sign and `secondColor` for the disc behind it, both
 * chosen by the caller.
 */
import Monitor from "lucide-react-native/icons/monitor";
import Phone from "lucide-react-native/icons/phone";
import Send from "lucide-react-native/icons/send";
import Smartphone from "lucide-react-native/icons/smartphone";
import type { ComponentType } from "react";
import { Circle, Path, Svg, type SvgProps } from "react-native-svg";
import Android from "simple-icons/icons/android.svg";
import Apple from "simple-icons/icons/apple.svg";
import Chrome from "simple-icons/icons/googlechrome.svg";
import { DISC_VIEW_BOX, withColorAsFill } from "./createIconOnDisc";
import { createTwoColourIcon, icon } from "./Icon";

export const MobileSvg = icon(Smartphone);
export const PcSvg = icon(Monitor);
export const PhoneSvg = icon(Phone);
export const TgSvg = icon(Send);

/**
 * Serves as natural size and as corner radius. A radius of 28 keeps the disc round up to a size of
 * 56, twice the radius.
 */
const DISC = 28;

/**
 * Here the disc is a circle inside the drawing, so it scales with the view box, unlike the
 * background that `device` uses.
 */
export const TelegramSvg = createTwoColourIcon(
  ({ secondColor, ...props }) => (
    <Svg viewBox={`0 0 ${DISC} ${DISC}`} fill="none" {...props}>
      <Circle cx={14} cy={14} r={14} fill={secondColor} />
      <Path
        fill="currentColor"
        fillRule="evenodd"
        d="M19.9 7.6 6.3 12.9c-.9.35-.9 1.15-.15 1.4l3.45 1.08 1.33 4.2c.17.48.65.62 1.02.27l1.95-1.8 3.7 2.73c.68.38 1.17.18 1.34-.63l2.42-11.4c.25-1-.38-1.45-1.46-1.15ZM17.5 10.1l-6.45 5.82-.25 2.67-1.08-3.48 7.78-5.01Z"
      />
    </Svg>
  ),
  DISC,
);

/** Draws the icon of a platform in `color`, on a disc in `secondColor`. */
function device(Drawing: ComponentType<SvgProps>, viewBox: string) {
  return createTwoColourIcon(
    ({ secondColor, style, ...props }) => (
      <Drawing
        viewBox={viewBox}
        style={[{ backgroundColor: secondColor, borderRadius: DISC }, style]}
        {...props}
      />
    ),
    DISC,
  );
}

/**
 * Each view box sets the size and position of a 24-unit logo. Here 28 * 24 / 42 gives 16 points,
 * and the box is centred on 12, 11, so the logo sits one unit below the middle of the disc.
 */
export const AndroidSvg = device(withColorAsFill(Android), "-9 -10 42 42");
export const IosSvg = device(withColorAsFill(Apple), "-11 -12 46 46");
export const ChromeSvg = device(withColorAsFill(Chrome), "-9 -9 42 42");
/**
 * Needs no `withColorAsFill`, because Lucide draws with lines, which take `color` directly.
 */
export const DesktopSvg = device(Monitor, DISC_VIEW_BOX);
