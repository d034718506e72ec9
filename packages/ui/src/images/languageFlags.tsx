/*
 * Draws the flags as icons from flat shapes on a cloth of 30 by 22 units. Most pass their shapes
 * to `language`, which wraps them with `flag` and sets the size; `columns` and `rows` supply the
 * shapes for flags of three plain stripes. `EnFlagSvg` builds its own `Svg` instead, with a clip
 * path for the rounded corners that it refers to by id.
 */
import { withUniqueGradientIds } from "common/views";
import type { ReactNode } from "react";
import { Circle, ClipPath, Defs, G, Path, Rect, Svg } from "react-native-svg";
import { icon } from "../icons/Icon";
import { FLAG_HEIGHT, FLAG_WIDTH, flag } from "./flag";

/**
 * The paths below contain 30 and 22 as plain numbers, so changing the two constants doesn't change
 * the drawings' coordinates.
 */
const language = (cloth: ReactNode) => icon(flag(cloth), FLAG_WIDTH, FLAG_HEIGHT);

const columns = (left: string, middle: string, right: string) => (
  <>
    <Path fill={left} d="M0 0h10v22H0V0Z" />
    <Path fill={middle} d="M10 0h10v22H10V0Z" />
    <Path fill={right} d="M20 0h10v22H20V0Z" />
  </>
);

/**
 * A third of 22 isn't a round number, so the stripes cover 0 to 7.4, 7.3 to 14.7 and 14.6 to 22.
 * The overlap of 0.1 keeps the background from showing between them.
 */
const rows = (top: string, middle: string, bottom: string) => (
  <>
    <Path fill={top} d="M0 0h30v7.4H0V0Z" />
    <Path fill={middle} d="M0 7.3h30v7.4H0V7.3Z" />
    <Path fill={bottom} d="M0 14.6h30V22H0v-7.4Z" />
  </>
);

export const DeFlagSvg = language(rows("#000000", "#DD0000", "#FFCE00"));
export const FrFlagSvg = language(columns("#0055A4", "#FFFFFF", "#EF4135"));
export const ItFlagSvg = language(columns("#009246", "#FFFFFF", "#CE2B37"));
export const RuFlagSvg = language(rows("#FFFFFF", "#0039A6", "#D52B1E"));

/**
 * The yellow stripe is 11 units high, half of the cloth, and lies over a red ground. The shapes on
 * the left are a simplified coat of arms.
 */
export const EsFlagSvg = language(
  <>
    <Path fill="#C60B1E" d="M0 0h30v22H0V0Z" />
    <Path fill="#FFC400" d="M0 5.5h30v11H0v-11Z" />
    <Path
      fill="#C60B1E"
      d="M7 9h4.4v2.7a2.2 2.2 0 0 1-4.4 0V9ZM7.3 7.3h3.8v1H7.3v-1ZM5 8.7h1v5H5v-5ZM12.4 8.7h1v5h-1v-5Z"
    />
    <Path fill="#FFC400" d="M8.8 9.7h.8v2.8h-.8V9.7Z" />
  </>,
);

/**
 * The green part covers 12 of the 30 units, and the emblem is centred on the border between the
 * two colours. The shield is a white shape over a larger red one, which leaves a red rim.
 */
export const PtFlagSvg = language(
  <>
    <Path fill="#DA291C" d="M0 0h30v22H0V0Z" />
    <Path fill="#046A38" d="M0 0h12v22H0V0Z" />
    <Circle cx={12} cy={11} r={4.5} fill="#FFE900" />
    <Path fill="#DA291C" d="M9.3 8.3h5.4v3.2a2.7 2.7 0 0 1-5.4 0V8.3Z" />
    <Path fill="#FFFFFF" d="M10.5 9.4h3v2.1a1.5 1.5 0 0 1-3 0V9.4Z" />
  </>,
);

/**
 * The diamond's corners lie 11.7 units to the sides of the centre (15, 11) and 8.7 above and below
 * it.
 */
export const PtBRFlagSvg = language(
  <>
    <Path fill="#009739" d="M0 0h30v22H0V0Z" />
    <Path fill="#FEDD00" d="m15 2.3 11.7 8.7L15 19.7 3.3 11 15 2.3Z" />
    <Circle cx={15} cy={11} r={4.7} fill="#012169" />
    <Path stroke="#FFFFFF" d="M10.6 10.1c3.3-.5 6.3.4 8.7 2.5" />
  </>,
);

/** Has no view box, so the drawing keeps its size even if the icon is larger or smaller. */
export const EnFlagSvg = icon(
  withUniqueGradientIds((props) => (
    <Svg fill="none" {...props}>
      <Defs>
        <ClipPath id="corners">
          <Rect width={30} height={22} rx={2} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#corners)">
        <Rect width={30} height={22} fill="#0A17A7" />
        <Path stroke="#fff" strokeWidth={3} d="m-1-.73 32 23.46M31-.73-1 22.73" />
        <Path fill="#fff" fillRule="evenodd" d="M12.2 0h5.6v8.2H30v5.6H17.8V22h-5.6v-8.2H0V8.2h12.2V0Z" />
        <Path
          stroke="#DB1F35"
          strokeWidth={0.667}
          strokeLinecap="round"
          d="m19 7.3 9.8-7.1M9.3 7.3-.5.15M20.7 14.7l9.8 7.15M11 14.7l-9.8 7.1"
        />
        <Path fill="#E6273E" fillRule="evenodd" d="M13.3 0h3.4v9.3H30v3.4H16.7V22h-3.4v-9.3H0V9.3h13.3V0Z" />
      </G>
    </Svg>
  )),
  30,
  22,
);
