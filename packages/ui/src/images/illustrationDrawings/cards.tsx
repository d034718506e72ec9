/*
 * Draws pictures in a square of 66 units, each in a version for light and one for dark pages.
 * `createThemedPicture` calls the drawing function once per version with the matching tones, so
 * colours that depend on the page must come from its argument.
 */
import { Circle, G, Path, Rect } from "react-native-svg";
import { createThemedPicture, ORANGE, PALE_ORANGE } from "./pictureParts";

/**
 * Not the constant of the same name in `pictureParts`, which is 120 units wide.
 */
const SQUARE = "0 0 66 66";

/**
 * The rectangle in the page colour is 2 units larger on each side than the orange card, which
 * leaves a gap between the two cards.
 */
export const Cards = createThemedPicture(SQUARE, ({ page, ink, faintInk }) => (
  <>
    <G transform="rotate(-12 33 33)">
      <Rect x={10} y={9} width={46} height={31} rx={5.5} fill={ink} />
      <Path d="M10 17h46v6H10v-6Z" fill={faintInk} />
    </G>
    <G transform="rotate(6 33 40)">
      <Rect x={8} y={25} width={50} height={33} rx={6} fill={page} />
      <Rect x={10} y={27} width={46} height={29} rx={5} fill={ORANGE} />
      <Rect x={15} y={32} width={9} height={7} rx={1.8} fill={PALE_ORANGE} />
      <Path d="M16.5 49h12M44 49h6" stroke="#fff" strokeWidth={2.6} />
    </G>
  </>
));

export const Coins = createThemedPicture(SQUARE, ({ page, ink, faintInk }) => (
  <>
    <Circle cx={25} cy={26} r={18} fill={ink} />
    <Circle cx={25} cy={26} r={12} stroke={faintInk} strokeWidth={2.4} />
    <Circle cx={41} cy={40} r={20.5} fill={page} />
    <Circle cx={41} cy={40} r={18} fill={ORANGE} />
    <Path d="M41 32v15M34.5 41l6.5 6.5 6.5-6.5" stroke="#fff" strokeWidth={3.4} />
  </>
));

/**
 * The body covers the lower edge of the flap: it starts at 21, and the flap ends at 23.
 */
export const Wallet = createThemedPicture(SQUARE, ({ ink }) => (
  <>
    <Path d="M17 23 45 13.5a4.5 4.5 0 0 1 5.7 2.9L53 23H17Z" fill={ORANGE} />
    <Rect x={9} y={21} width={48} height={34} rx={7} fill={ink} />
    <Path d="M57 32h-9a6 6 0 0 0 0 12h9V32Z" fill={ORANGE} />
    <Circle cx={48.5} cy={38} r={2.4} fill="#fff" />
  </>
));

/**
 * The coins need no gap in the page colour: their centres are about 31.1 units apart, and their
 * radii add up to 30.
 */
export const Exchange = createThemedPicture(SQUARE, ({ ink, faintInk }) => (
  <>
    <Circle cx={22} cy={22} r={15} fill={ink} />
    <Circle cx={22} cy={22} r={9.5} stroke={faintInk} strokeWidth={2.2} />
    <Circle cx={44} cy={44} r={15} fill={ORANGE} />
    <Circle cx={44} cy={44} r={9.5} stroke={PALE_ORANGE} strokeWidth={2.2} />
    <Path d="M42 12h4a8 8 0 0 1 8 8v3M49.5 19l4.5 4.5 4.5-4.5" stroke={ORANGE} strokeWidth={3} />
    <Path d="M24 54h-4a8 8 0 0 1-8-8v-3M7.5 47l4.5-4.5 4.5 4.5" stroke={ink} strokeWidth={3} />
  </>
));
