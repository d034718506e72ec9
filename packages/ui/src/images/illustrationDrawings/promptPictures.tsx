/*
 * Draws the pictures that exist in a version for light pages and one for dark pages. Each drawing
 * is a function from a set of tones to SVG shapes, and the wrappers from pictureParts turn it into
 * a themed picture, so a drawing names tones such as `ink` and `disc` instead of choosing by
 * theme. Shapes are painted in source order, from back to front. Gaps between overlapping shapes
 * aren't transparent: they are painted in the colour behind them, `disc` or, in the one picture
 * without a disc, `page`. Moving a shape therefore means moving its outline or cover too.
 */
import { Circle, Ellipse, G, Path, Rect } from "react-native-svg";
import {
  Badge,
  CROSS,
  createThemedPicture,
  createThemedPictureOnDisc,
  GREEN,
  ORANGE,
  PALE_ORANGE,
  PLUS,
  RED,
  SHIELD,
  TICK,
  type Tones,
} from "./pictureParts";

/**
 * The front heart is painted twice with one path. The stroke of 8 in the disc's colour reaches 4
 * units outside the edge and cuts a gap into the tilted heart behind; the orange fill then hides
 * the inner half of that stroke.
 */
export const Heart = createThemedPictureOnDisc(({ disc, ink }) => {
  const heart = "M70 91 50.9 71.9a13.5 13.5 0 0 1 19.1-19.1 13.5 13.5 0 0 1 19.1 19.1L70 91Z";
  return (
    <>
      <Path d="M54 75 33.5 54.5A14.5 14.5 0 0 1 54 34a14.5 14.5 0 0 1 20.5 20.5L54 75Z" fill={ink} />
      <Path d={heart} stroke={disc} strokeWidth={8} />
      <Path d={heart} fill={ORANGE} />
      <Path d="M57 64a7 7 0 0 1 5-6.5" stroke="#fff" strokeWidth={3} />
    </>
  );
});

/**
 * Each bar is 68 long and centred on (57, 57), so it sticks out 7 units beyond the circle of
 * radius 27 at both ends. Four bars, turned in steps of 45 degrees, thus give eight teeth. The
 * hole in the middle is a circle in the disc's colour.
 */
export const GearChecked = createThemedPictureOnDisc(({ disc, ink }) => (
  <>
    <G fill={ink}>
      <Circle cx={57} cy={57} r={27} />
      {[0, 45, 90, 135].map((turn) => (
        <Rect key={turn} x={50} y={23} width={14} height={68} rx={3.5} transform={`rotate(${turn} 57 57)`} />
      ))}
    </G>
    <Circle cx={57} cy={57} r={11} fill={disc} />
    <Badge x={83} y={83} colour={ORANGE} around={disc} symbol={TICK} />
  </>
));

export const Bucket = createThemedPictureOnDisc(({ ink }) => (
  <>
    <Path d="M52 36v-2a6 6 0 0 1 6-6h4a6 6 0 0 1 6 6v2" stroke={ink} strokeWidth={5} />
    <Rect x={34} y={36} width={52} height={8} rx={4} fill={ink} />
    <Path d="M40.4 48h39.2l-3 38.4a7 7 0 0 1-7 6.6H50.4a7 7 0 0 1-7-6.6L40.4 48Z" fill={ink} />
    <Path d="m52.5 59 1 22M67.5 59l-1 22" stroke={ORANGE} strokeWidth={4.5} />
  </>
));

/**
 * The flap reaches down to y = 43 and the body starts at 41, so the body must come later to hide
 * the flap's lower edge. The clasp is a notch painted in the disc's colour.
 */
export const AddWallet = createThemedPictureOnDisc(({ disc, ink }) => (
  <>
    <Path d="M34 43 74 29.5a6 6 0 0 1 7.7 4L84 43H34Z" fill={ORANGE} />
    <Rect x={27} y={41} width={64} height={46} rx={9} fill={ink} />
    <Path d="M91 56H78a8 8 0 0 0 0 16h13V56Z" fill={disc} />
    <Circle cx={79.5} cy={64} r={3.5} fill={ink} />
    <Badge x={36} y={82} colour={ORANGE} around={disc} symbol={PLUS} />
  </>
));

/**
 * The arrow crosses the right edge of the phone at x = 78. Its wide stroke goes first and leaves a
 * border of (13 - 5.5) / 2 = 3.75 units on each side of the orange one.
 */
export const CloseApp = createThemedPictureOnDisc(({ disc, ink, paper }) => {
  const arrow = "M57 60h36M82 49l11 11-11 11";
  return (
    <>
      <Rect x={36} y={24} width={42} height={72} rx={9} fill={ink} />
      <Rect x={41.5} y={33} width={31} height={54} rx={3} fill={paper} />
      <Path d={arrow} stroke={disc} strokeWidth={13} />
      <Path d={arrow} stroke={ORANGE} strokeWidth={5.5} />
    </>
  );
});

/**
 * There is no disc here, so the gap between the coins has the colour of the page: a circle of
 * radius 34 lies under the orange coin of radius 30, which leaves a ring of 4 units.
 */
export const CoinToCoin = createThemedPicture("0 0 107 97", ({ page, ink, faintInk }) => (
  <>
    <Circle cx={38} cy={38} r={30} fill={ink} />
    <Circle cx={38} cy={38} r={20.5} stroke={faintInk} strokeWidth={3.5} />
    <Circle cx={70} cy={60} r={34} fill={page} />
    <Circle cx={70} cy={60} r={30} fill={ORANGE} />
    <Circle cx={70} cy={60} r={20.5} stroke={PALE_ORANGE} strokeWidth={3.5} />
    <Path d="M81 11h8a9 9 0 0 1 9 9v4M92.5 19l5.5 5 5.5-5" stroke={ink} strokeWidth={3.5} />
    <Path d="M25 87h-8a9 9 0 0 1-9-9v-4M2.5 79 8 74l5.5 5" stroke={ORANGE} strokeWidth={3.5} />
  </>
));

/**
 * A plain function rather than a component, so that both receipts share the paper and differ only
 * in their badge. The steps of the torn lower edge add up to 46, the distance from x = 83 back to
 * 37; keep that sum when you change the teeth.
 */
function receipt({ disc, ink }: Tones, colour: string, symbol: string) {
  return (
    <>
      <Path
        d="M37 29a7 7 0 0 1 7-7h32a7 7 0 0 1 7 7v64l-7.7-6-7.6 6-7.7-6-7.7 6-7.6-6-7.7 6V29Z"
        fill={ink}
      />
      <Path d="M47 38h26M47 50h26M47 62h12" stroke={ORANGE} strokeWidth={4.5} />
      <Badge x={82} y={80} colour={colour} around={disc} symbol={symbol} />
    </>
  );
}

export const Receipt = createThemedPictureOnDisc((tones) => receipt(tones, GREEN, TICK));
export const ReceiptError = createThemedPictureOnDisc((tones) => receipt(tones, RED, CROSS));

/**
 * Both shields use the same path at different scales. The tick is inside the front shield's group,
 * so its coordinates are those of the unscaled path and it moves along with the shield.
 */
export const Shields = createThemedPictureOnDisc(({ disc, ink }) => (
  <>
    <Path d={SHIELD} transform="translate(27 26) scale(1.05)" fill={ink} />
    <G transform="translate(48 40) scale(1.1)">
      <Path d={SHIELD} stroke={disc} strokeWidth={7.5} />
      <Path d={SHIELD} fill={ORANGE} />
      <Path d="m11.5 24 5.5 5.5L27.5 18" stroke="#fff" strokeWidth={4.2} />
    </G>
  </>
));

/**
 * The beam and the dome come before the saucer, which hides the beam's top and the dome's flat
 * base. The middle light sits 3 units lower than the others to follow the curve of the rim.
 */
export const Ufo = createThemedPictureOnDisc(({ ink }) => (
  <>
    <Path d="M49 62h22l14 36H35l14-36Z" fill={ORANGE} opacity={0.35} />
    <Path d="M44 50a16 16 0 0 1 32 0v4H44v-4Z" fill={ORANGE} />
    <Ellipse cx={60} cy={56} rx={36} ry={11} fill={ink} />
    <G fill={ORANGE}>
      <Circle cx={42} cy={56} r={3} />
      <Circle cx={60} cy={59} r={3} />
      <Circle cx={78} cy={56} r={3} />
    </G>
    <Path d="M28 34v6M25 37h6M90 28v6M87 31h6" stroke={ORANGE} strokeWidth={2.5} />
  </>
));

/** Leaves the upper right empty for a badge. The badge shows the service that the user links, such as Telegram. */
export const UserCard = createThemedPictureOnDisc(({ ink, faintInk }) => (
  <>
    <Rect x={20} y={36} width={80} height={54} rx={9} fill={ink} />
    <Circle cx={41} cy={57} r={7.5} fill={ORANGE} />
    <Path d="M29 79a12 12 0 0 1 24 0H29Z" fill={ORANGE} />
    <Path d="M64 66h25M64 77h16" stroke={faintInk} strokeWidth={4.5} />
  </>
));

/**
 * The two bars come last, because they cover the ends of the glass: the outline stops at y = 30
 * and 90, and the bars reach from 25.5 to 32.5 and from 87.5 to 94.5.
 */
export const Waiting = createThemedPictureOnDisc(({ ink, paper }) => (
  <>
    <Path
      d="M43 30h34v8c0 10-8 16-13 22 5 6 13 12 13 22v8H43v-8c0-10 8-16 13-22-5-6-13-12-13-22v-8Z"
      fill={paper}
      stroke={ink}
      strokeWidth={4.5}
    />
    <Path
      d="M49 42h22c-2.5 7-8 11.5-11 15.5-3-4-8.5-8.5-11-15.5ZM47 87c1-9.5 9-11.5 13-16.5 4 5 12 7 13 16.5H47Z"
      fill={ORANGE}
    />
    <Path d="M40 29h40M40 91h40" stroke={ink} strokeWidth={7} />
  </>
));
