import { darkPalette, lightPalette, withUniqueGradientIds } from "common/views";
import type { ReactNode } from "react";
import { Circle, Defs, G, LinearGradient, Path, Stop, Svg, type SvgProps } from "react-native-svg";

export const ORANGE = lightPalette.primary;
export const PALE_ORANGE = lightPalette.additional2;
export const GREEN = lightPalette.success;
export const RED = lightPalette.error;

/** The colours of a picture that are different on light and on dark pages. */
export interface Tones {
  page: string;
  /** The colour of the disc behind the picture. */
  disc: string;
  ink: string;
  faintInk: string;
  /** The colour inside outlined shapes, such as the screen of a phone. */
  paper: string;
}

const ON_LIGHT: Tones = {
  page: lightPalette.background,
  disc: lightPalette.orangeGradientBtn,
  ink: darkPalette.uiPrimary,
  faintInk: darkPalette.uiMain,
  paper: lightPalette.background,
};

const ON_DARK: Tones = {
  page: darkPalette.background,
  disc: darkPalette.orangeGradientBtn,
  ink: lightPalette.mainGradientEnd,
  faintInk: lightPalette.uiAdditional1,
  paper: darkPalette.uiPrimary,
};

export type Picture = (props: SvgProps) => ReactNode;

/** Without a view box, the shapes keep their size regardless of the size of the picture. */
export function picture(viewBox: string | undefined, shapes: ReactNode): Picture {
  return (props) => (
    <Svg viewBox={viewBox} fill="none" strokeLinecap="round" strokeLinejoin="round" {...props}>
      {shapes}
    </Svg>
  );
}

/** Two versions of a picture, for light and for dark pages. */
export interface ThemedPicture {
  onLight: Picture;
  onDark: Picture;
}

export function createThemedPicture(viewBox: string, draw: (tones: Tones) => ReactNode): ThemedPicture {
  return {
    onLight: picture(viewBox, draw(ON_LIGHT)),
    onDark: picture(viewBox, draw(ON_DARK)),
  };
}

export const SQUARE = "0 0 120 120";

/** Like `createThemedPicture`, with the usual disc behind the picture. */
export function createThemedPictureOnDisc(draw: (tones: Tones) => ReactNode): ThemedPicture {
  return createThemedPicture(SQUARE, (tones) => (
    <>
      <Circle cx={60} cy={60} r={54} fill={tones.disc} />
      {draw(tones)}
    </>
  ));
}

/**
 * A small round badge with a ring that separates it from the drawing under it. The coordinates of the path `symbol` are
 * relative to the centre of the badge.
 */
export function Badge(props: { x: number; y: number; colour: string; around: string; symbol: string }) {
  return (
    <G transform={`translate(${props.x} ${props.y})`}>
      <Circle r={19} fill={props.around} />
      <Circle r={15} fill={props.colour} />
      <Path d={props.symbol} stroke="#fff" strokeWidth={3.6} />
    </G>
  );
}

export const TICK = "m-6 .5 4 4L6-4";
export const CROSS = "M-5-5 5 5M5-5-5 5";
export const PLUS = "M0-6.5V6.5M-6.5 0h13";

/** 38 units wide and 48 units high. */
export const SHIELD = "M19 0c5 4 11 6.5 19 7v15c0 13-8 21-19 26C8 43 0 35 0 22V7c8-.5 14-3 19-7Z";

/**
 * The gradients of the disc and the sheet in pictures that look the same in both themes. Use them as `url(#disc)` and
 * `url(#sheet)`.
 */
const SHADES = (
  <Defs>
    <LinearGradient id="disc" x1="100%" y1="0%" x2="0%" y2="0%">
      <Stop offset={0} stopColor="#FF9E29" />
      <Stop offset={1} stopColor="#EC880F" />
    </LinearGradient>
    <LinearGradient id="sheet" x1="0%" y1="0%" x2="0%" y2="100%">
      <Stop offset={0} stopColor="#434448" />
      <Stop offset={1} stopColor="#272A2E" />
    </LinearGradient>
  </Defs>
);

export const DARK = darkPalette.uiPrimary;

export function createShadedPicture(viewBox: string | undefined, shapes: ReactNode) {
  return withUniqueGradientIds(
    picture(
      viewBox,
      <>
        {SHADES}
        {shapes}
      </>,
    ),
  );
}
