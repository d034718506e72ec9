/*
 * Collects the coin drawings that `coins.ts` loads on demand and looks up by export name. Some are
 * passed on unchanged from `cryptocurrency-icons`; the others are built here by `coin` or
 * `shadedCoin`, which put a symbol on a disc of 32 units. The drawings set no size of their own,
 * because the icon wrapped around them does that.
 */
import { withUniqueGradientIds } from "common/views";
import Aave from "cryptocurrency-icons/svg/color/aave.svg";
import Ape from "cryptocurrency-icons/svg/color/ape.svg";
import Bch from "cryptocurrency-icons/svg/color/bch.svg";
import Bnb from "cryptocurrency-icons/svg/color/bnb.svg";
import Btc from "cryptocurrency-icons/svg/color/btc.svg";
import Chz from "cryptocurrency-icons/svg/color/chz.svg";
import Dai from "cryptocurrency-icons/svg/color/dai.svg";
import Doge from "cryptocurrency-icons/svg/color/doge.svg";
import Eth from "cryptocurrency-icons/svg/color/eth.svg";
import Link from "cryptocurrency-icons/svg/color/link.svg";
import Ltc from "cryptocurrency-icons/svg/color/ltc.svg";
import Matic from "cryptocurrency-icons/svg/color/matic.svg";
import Qnt from "cryptocurrency-icons/svg/color/qnt.svg";
import Sand from "cryptocurrency-icons/svg/color/sand.svg";
import Sol from "cryptocurrency-icons/svg/color/sol.svg";
import Trx from "cryptocurrency-icons/svg/color/trx.svg";
import Uni from "cryptocurrency-icons/svg/color/uni.svg";
import Usdc from "cryptocurrency-icons/svg/color/usdc.svg";
import Usdt from "cryptocurrency-icons/svg/color/usdt.svg";
import Wbtc from "cryptocurrency-icons/svg/color/wbtc.svg";
import Xmr from "cryptocurrency-icons/svg/color/xmr.svg";
import Xrp from "cryptocurrency-icons/svg/color/xrp.svg";
import type { ReactNode } from "react";
import {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Svg,
  type SvgProps,
} from "react-native-svg";

/**
 * These names are the keys that `coins.ts` passes to its own `coin`, so renaming one here means
 * changing the string there too.
 */
export {
  Aave,
  Ape,
  Bch,
  Bnb,
  Btc,
  Chz,
  Dai,
  Doge,
  Eth,
  Link,
  Ltc,
  Matic,
  Qnt,
  Sand,
  Sol,
  Trx,
  Uni,
  Usdc,
  Usdt,
  Wbtc,
  Xmr,
  Xrp,
};

/** Draws a symbol on a disc, in the style of the imported coins. */
function coin(background: string, symbol: ReactNode) {
  // The symbol is created once, when the module loads, and reused in every render. It comes after
  // the disc so that it is painted on top, and the props come last so that a caller's values win
  // over the defaults.
  return (props: SvgProps) => (
    <Svg viewBox="0 0 32 32" fill="none" {...props}>
      <Circle cx={16} cy={16} r={16} fill={background} />
      {symbol}
    </Svg>
  );
}

/** Like `coin`, but with a gradient from the first colour at the top left to the last one at the bottom right. */
function shadedCoin(colours: string[], symbol: ReactNode) {
  // The gradient travels in the symbol slot, because `coin` takes just a fill for its disc. Every
  // shaded coin uses the ID `background`, so `withUniqueGradientIds` is needed to keep coins on
  // one page from picking up each other's gradient. Three colours get the offsets 0/2, 1/2 and
  // 2/2, so 0, 0.5 and 1. Pass at least two colours, since one would give 0/0, and make them
  // different, since they are also the keys. The gradient runs from 4.8 to 27.2 on both axes,
  // about where the diagonal meets the rim.
  return withUniqueGradientIds(
    coin(
      "url(#background)",
      <>
        <Defs>
          <LinearGradient id="background" x1="15%" y1="15%" x2="85%" y2="85%">
            {colours.map((colour, index) => (
              <Stop key={colour} offset={index / (colours.length - 1)} stopColor={colour} />
            ))}
          </LinearGradient>
        </Defs>
        {symbol}
      </>,
    ),
  );
}

/**
 * Has no width, because the symbols use different ones. `as const` keeps "round" as a literal
 * type, which the line props of `Path` require. Shapes with this style stay unfilled, as they
 * inherit `fill="none"` from the `Svg`.
 */
const LINE = { stroke: "#fff", strokeLinecap: "round", strokeLinejoin: "round" } as const;

export const Axs = coin(
  "#0055D5",
  <Path
    {...LINE}
    strokeWidth={2.2}
    d="M7.8 22.4c-1.5-4-1.3-9.3.3-12.4 4.4.9 10.8 10 15.8 12.4 1.5-4 1.3-9.3-.3-12.4-4.4.9-10.8 10-15.8 12.4Z"
  />,
);

/**
 * The bars form an upright square from 8.5 to 23.5 with gaps of 1.5, and the rotation around the
 * centre 16 16 turns it into a diamond. Edit the numbers as if the square were not rotated.
 */
export const Busd = coin(
  "#F0B90B",
  <G fill="#fff" transform="rotate(45 16 16)">
    <Rect x={8.5} y={8.5} width={4} height={4} />
    <Rect x={14} y={8.5} width={4} height={9.5} />
    <Rect x={8.5} y={14} width={4} height={4} />
    <Rect x={8.5} y={19.5} width={15} height={4} />
    <Rect x={19.5} y={8.5} width={4} height={9.5} />
  </G>,
);

export const Ftt = coin(
  "#11A9BC",
  <Path
    fill="#fff"
    d="M9 8.5h5V13H9V8.5ZM15.5 8.5H24V13h-8.5V8.5ZM9 14.5h5V19H9v-4.5ZM15.5 14.5H21V19h-5.5v-4.5ZM9 20.5h5V25H9v-4.5Z"
  />,
);

export const Hash = coin(
  "#2B3A55",
  <Path {...LINE} strokeWidth={2.4} d="m13.6 8.5-2 15M20.4 8.5l-2 15M9 13h14.5M8.5 19H23" />,
);

/**
 * Two hexagons around the same centre in one path. The inner one is half as large: 9.2 units wide
 * between its side corners, against 18.4.
 */
export const Hex = shadedCoin(
  ["#FFDB01", "#FF7A1A", "#F80C85"],
  <Path
    {...LINE}
    strokeWidth={2.4}
    d="M11.4 8h9.2L25.2 16l-4.6 8h-9.2L6.8 16l4.6-8ZM13.7 12h4.6l2.3 4-2.3 4h-4.6l-2.3-4 2.3-4Z"
  />,
);

export const Ldo = coin(
  "#F5877A",
  <Path
    fill="#fff"
    d="m16 5.5 5 7.9-5 3-5-3 5-7.9ZM9.9 14.9l6.1 3.6 6.1-3.6.3.5a7.4 7.4 0 1 1-12.8 0l.3-.5Z"
  />,
);

export const Mana = shadedCoin(
  ["#FF2D55", "#FFBC5B"],
  <G fill="#fff">
    <Circle cx={12.5} cy={9} r={1.7} />
    <Circle cx={20.5} cy={12} r={3} />
    <Path d="m12.5 12.8 5.7 7.2L16 22.6H5.3a1 1 0 0 1-.6-1.5l7.8-8.3ZM20.7 17l6.5 6.3a1 1 0 0 1-.7 1.7H14l6.7-8Z" />
  </G>,
);

/**
 * The pupils come after the whites of the eyes, which would otherwise cover them.
 */
export const Pepe = coin(
  "#5B9C47",
  <>
    <Ellipse cx={11.6} cy={12.5} rx={5} ry={3.9} fill="#fff" />
    <Ellipse cx={21.6} cy={12.5} rx={4.6} ry={3.9} fill="#fff" />
    <Circle cx={13.3} cy={12.8} r={2.2} fill="#1B1B1B" />
    <Circle cx={23} cy={12.8} r={2.2} fill="#1B1B1B" />
    <Path d="M8.5 21.3c4 1.9 11.5 2 16 0" stroke="#B4513E" strokeWidth={3.2} strokeLinecap="round" />
  </>,
);

export const Pol = coin(
  "#6C2BF2",
  <Path
    {...LINE}
    strokeWidth={2.4}
    d="m13.5 17.8-3.5 2-3.5-2v-4l3.5-2 12 7 3.5-2v-4l-3.5-2-3.5 2"
    transform="translate(0 .2)"
  />,
);

/**
 * The face does not use `LINE`, because white strokes would vanish on the white head.
 */
export const Robox = shadedCoin(
  ["#7B5CFF", "#2AC4F4"],
  <>
    <Path {...LINE} strokeWidth={2} d="M16 10.5V7.5M7 16v3M25 16v3" />
    <Rect x={9.5} y={10.5} width={13} height={13} rx={3.5} fill="#fff" />
    <Path d="M13.2 15v1.5M18.8 15v1.5M13.5 20h5" stroke="#4B6BFA" strokeWidth={2} strokeLinecap="round" />
  </>,
);

/**
 * The layers go from back to front: head, muzzle, eyes with nose, mouth. The mouth stays outside
 * the dark group, since it would inherit the group's fill there and become a solid shape instead
 * of a line.
 */
export const Shib = coin(
  "#E4411B",
  <>
    <Path
      fill="#FFA93A"
      d="M8.3 6.8c.5-.7 3.6 1 5.4 3.1a13 13 0 0 1 4.6 0c1.8-2.1 4.9-3.8 5.4-3.1.9 1.6.7 5.6-.2 8.2.9 1.5 1.3 3.2 1.3 4.5 0 3.3-4.3 6.3-8.8 6.3s-8.8-3-8.8-6.3c0-1.3.4-3 1.3-4.5-.9-2.6-1.1-6.6-.2-8.2Z"
    />
    <Path
      fill="#fff"
      d="M7.3 18.6c2.5.4 4.5-.3 5.6-2 .8-1.3 1.5-2.6 3.1-2.6s2.3 1.3 3.1 2.6c1.1 1.7 3.1 2.4 5.6 2 .5 4.2-4 7.2-8.7 7.2s-9.2-3-8.7-7.2Z"
    />
    <G fill="#2A1A12">
      <Circle cx={12} cy={15.2} r={1.3} />
      <Circle cx={20} cy={15.2} r={1.3} />
      <Path d="M14.3 18.8c0-.8 3.4-.8 3.4 0s-1 1.7-1.7 1.7-1.7-.9-1.7-1.7Z" />
    </G>
    <Path
      d="M13.8 22.3c.9.7 1.9.5 2.2-.4.3.9 1.3 1.1 2.2.4"
      stroke="#2A1A12"
      strokeWidth={0.9}
      strokeLinecap="round"
    />
  </>,
);

export const Ton = coin(
  "#0098EA",
  <Path
    {...LINE}
    strokeWidth={2.2}
    d="M10.3 9.8h11.4c1.4 0 2.3 1.5 1.6 2.7L16 24.5 8.7 12.5c-.7-1.2.2-2.7 1.6-2.7ZM16 9.8v14.7"
  />,
);

/**
 * The facets are all white and differ in opacity, so the shades come from the gradient that shines
 * through. Neighbouring facets share their corners, for example 16 13.2 in the middle.
 */
export const Weth = shadedCoin(
  ["#F0508F", "#C2186B"],
  <G fill="#fff">
    <Path d="M16 4.5v8.7l7.2 3.2L16 4.5Z" fillOpacity={0.6} />
    <Path d="M16 4.5 8.8 16.4l7.2-3.2V4.5Z" />
    <Path d="m16 20.7 7.2-4.3-7.2-3.2v7.5Z" fillOpacity={0.2} />
    <Path d="m8.8 16.4 7.2 4.3v-7.5l-7.2 3.2ZM16 22v5.8l7.2-10L16 22Z" fillOpacity={0.6} />
    <Path d="M16 27.8V22l-7.2-4.2 7.2 10Z" />
  </G>,
);

export const Zrq = shadedCoin(
  ["#F9AE4B", "#EC880F"],
  <Path {...LINE} strokeWidth={2.8} d="M10.5 10h11l-11 12h11" />,
);
