/*
 * Holds the pictures that have a single version for both themes. Those that fill with `url(#disc)`
 * or `url(#sheet)` go through `createShadedPicture`, since neither gradient is defined here; those
 * with flat colours go through `picture`. The first argument is the view box and the second the
 * finished shapes, which need no tones and are therefore elements instead of functions. Shapes are
 * painted in source order, so a later one hides what it overlaps. `Exchange` is drawn in
 * `currentColor`, so its colour comes from the outside.
 */
import { Circle, G, Path, Rect } from "react-native-svg";
import { createShadedPicture, DARK, ORANGE, picture, SHIELD, SQUARE } from "./pictureParts";

/**
 * One element can appear in several pictures, because React elements are immutable. The gradient
 * is looked up by id in the picture that contains the disc.
 */
const DISC = <Circle cx={60} cy={60} r={54.5} fill="url(#disc)" />;

/**
 * Has its own disc, which touches the top edge (54.5 - 54.5 = 0), because the sheet reaches down
 * to y = 115, 6 units below the disc. The sheet's cut corner and the dark fold share the diagonal
 * from (69, 27) to (88, 46), so change both together.
 */
export const TransactionReport = createShadedPicture(
  undefined,
  <>
    <Circle cx={60} cy={54.5} r={54.5} fill="url(#disc)" />
    <Path d="M32 34a7 7 0 0 1 7-7h30l19 19v62a7 7 0 0 1-7 7H39a7 7 0 0 1-7-7V34Z" fill="url(#sheet)" />
    <Path d="m69 27 19 19H74a5 5 0 0 1-5-5V27Z" fill="#171717" />
    <Path d="M68 59h8M44 75.5h32M44 87h32M44 98.5h18" stroke="#F7931A" strokeWidth={4.29} />
    <Circle cx={50} cy={54} r={12} fill="#F7931A" />
    <Path d="m44.8 54.3 3.7 3.7 7-7.7" stroke="#fff" strokeWidth={2.93} />
  </>,
);

/**
 * The shackle comes before the body, which starts at y = 52 and hides the shackle's ends at 56.
 */
export const Lock = createShadedPicture(
  SQUARE,
  <>
    {DISC}
    <Path d="M44 56V44a16 16 0 0 1 32 0v12" stroke={DARK} strokeWidth={8} />
    <Rect x={34} y={52} width={52} height={42} rx={9} fill="url(#sheet)" />
    <Circle cx={60} cy={69} r={5.5} fill={ORANGE} />
    <Path d="M60 71v9" stroke={ORANGE} strokeWidth={5} />
  </>,
);

/** A lock behind a code that the user is typing. */
export const Padlock = createShadedPicture(
  SQUARE,
  <>
    {DISC}
    <Path d="M47 48V38a13 13 0 0 1 26 0v10" stroke={DARK} strokeWidth={7} />
    <Rect x={37} y={44} width={46} height={32} rx={8} fill="url(#sheet)" />
    <Path d="M60 56v6" stroke={ORANGE} strokeWidth={5.5} />
    <Rect x={22} y={70} width={76} height={26} rx={13} fill="#fff" />
    {[36, 45.6, 55.2, 64.8].map((x) => (
      <Circle key={x} cx={x} cy={83} r={3.6} fill={DARK} />
    ))}
    <Circle cx={74.4} cy={83} r={3.6} fill={ORANGE} />
    <Circle cx={84} cy={83} r={3.6} fill="#D6D6D6" />
  </>,
);

/**
 * A shield takes the place of the usual disc, with the same gradient. The transform applies only
 * to the shield; the lock on it is drawn directly in the 78 by 81 view box.
 */
export const LockSecure = createShadedPicture(
  "0 0 78 81",
  <>
    <Path d={SHIELD} transform="translate(9 2.5) scale(1.58)" fill="url(#disc)" />
    <Path d="M30.5 38v-5.5a8.5 8.5 0 0 1 17 0V38" stroke={DARK} strokeWidth={5} />
    <Rect x={25} y={36} width={28} height={22} rx={5} fill="url(#sheet)" />
    <Path d="M39 45v4" stroke={ORANGE} strokeWidth={4} />
  </>,
);

/**
 * Drawn around the origin, with the ring above it and the blade below, because `rotate` turns a
 * shape around that point. The second part of the path is a circle of radius 4 around (0, -20),
 * the hole in the ring.
 */
const KEY =
  "M0-30a13 13 0 0 1 5 25V18L0 23l-5-5v-4.5l3.5-3-3.5-3V-5A13 13 0 0 1 0-30Zm0 6a4 4 0 1 0 0 8 4 4 0 0 0 0-8Z";

/**
 * Transforms apply from right to left, so each key is first turned around its own origin and then
 * moved into place. With the even-odd rule the hole stays open, and the back key shows through
 * that of the front one.
 */
export const Keys = createShadedPicture(
  "0 0 78 81",
  <>
    <Circle cx={39} cy={40.5} r={39} fill="url(#disc)" />
    <G fillRule="evenodd">
      <Path d={KEY} transform="translate(45 45) rotate(-34)" fill="#fff" />
      <Path d={KEY} transform="translate(34 45) rotate(28)" fill="url(#sheet)" />
    </G>
  </>,
);

/** For a history without entries, or without any that match the filters. */
export const History = createShadedPicture(
  SQUARE,
  <>
    {DISC}
    <Rect x={30} y={28} width={50} height={62} rx={8} fill="url(#sheet)" />
    <Path d="M41 42h28M41 54h28M41 66h12" stroke={ORANGE} strokeWidth={4.5} />
    <Circle cx={78} cy={78} r={19} fill={ORANGE} />
    <Circle cx={78} cy={78} r={15} fill="#fff" />
    <Path d="M78 69.5V78l5.5 3.5" stroke={DARK} strokeWidth={3.5} />
  </>,
);

/**
 * The two short lines beside the orange block and the two longer ones below it stand for text.
 */
export const Newspaper = createShadedPicture(
  SQUARE,
  <>
    {DISC}
    <Rect x={30} y={32} width={60} height={56} rx={8} fill="url(#sheet)" />
    <Rect x={39} y={42} width={18} height={16} rx={3} fill={ORANGE} />
    <Path d="M66 44.5h15M66 55.5h15M41 68h40M41 78h26" stroke={ORANGE} strokeWidth={4} />
  </>,
);

export const Phone = createShadedPicture(
  SQUARE,
  <>
    {DISC}
    <Rect x={39} y={22} width={42} height={76} rx={9} fill="url(#sheet)" />
    <Path d="M55 31h10" stroke={ORANGE} strokeWidth={3.5} />
  </>,
);

/**
 * The stand is painted first and starts at y = 78, 2 units above the screen's lower edge, so that
 * no gap shows between them.
 */
export const IMac = createShadedPicture(
  SQUARE,
  <>
    {DISC}
    <Path d="M60 78v14M46 93h28" stroke={DARK} strokeWidth={6} />
    <Rect x={26} y={32} width={68} height={48} rx={7} fill="url(#sheet)" />
    <Path d="M38 68h44" stroke={ORANGE} strokeWidth={3.5} />
  </>,
);

/**
 * The clasp is painted white rather than cut out, so it stays white on a page of another colour.
 */
export const EmptyWallet = picture(
  "0 0 70 70",
  <>
    <Path d="M14 23 47 11.5a5 5 0 0 1 6.4 3.2L56 23H14Z" fill="#F9BE75" />
    <Rect x={6} y={21} width={58} height={40} rx={8} fill={ORANGE} />
    <Path d="M64 34H53a7 7 0 0 0 0 14h11V34Z" fill="#fff" />
    <Circle cx={54} cy={41} r={3} fill={ORANGE} />
  </>,
);

/**
 * The bars share the baseline y = 40 and are 8, 13 and 20 units high.
 */
export const Statistic = picture(
  "0 0 60 60",
  <>
    <Circle cx={30} cy={30} r={30} fill={ORANGE} />
    <Path d="M19.5 40v-8M30 40V27M40.5 40V20" stroke="#fff" strokeWidth={5} />
  </>,
);

/**
 * This drawing and the next two are backgrounds for the upper right corner of the affiliate cards. They are pale enough
 * for text in both themes.
 */
export const AffiliateUsers = picture(
  "0 0 120 90",
  <G fill={ORANGE}>
    <Circle cx={92} cy={18} r={44} fillOpacity={0.14} />
    <Circle cx={104} cy={8} r={26} fillOpacity={0.22} />
  </G>,
);

/**
 * The circles are centred near the upper right corner and run past the view box: the ring's outer
 * radius is 50 + 14 / 2 = 57, so it would reach x = 153 in a box that is 120 wide.
 */
export const AffiliateWeek = picture(
  "0 0 120 90",
  <>
    <Circle cx={96} cy={10} r={50} stroke="#4285F4" strokeOpacity={0.2} strokeWidth={14} />
    <Circle cx={96} cy={10} r={24} fill="#4285F4" fillOpacity={0.22} />
  </>,
);

/**
 * The bars hang from above the box, at y = -6, and end at 34, 56 and 78, so each is 22 units
 * longer than the one before.
 */
export const AffiliateMonth = picture(
  "0 0 120 90",
  <G fill="#37CC33" fillOpacity={0.2}>
    <Rect x={52} y={-6} width={16} height={40} rx={8} />
    <Rect x={76} y={-6} width={16} height={62} rx={8} />
    <Rect x={100} y={-6} width={16} height={84} rx={8} />
  </G>,
);

/** Two coins that swap places. */
export const Exchange = picture(
  "0 0 100 100",
  <G stroke="currentColor" strokeWidth={5}>
    <Circle cx={34} cy={34} r={24} />
    <Path d="M62.5 43.8A24 24 0 1 1 43.8 62.5" />
    <Path d="M66 12h8a14 14 0 0 1 14 14v4M80 23.5l8 8 8-8M34 88h-8a14 14 0 0 1-14-14v-4M4 76.5l8-8 8 8" />
  </G>,
);
