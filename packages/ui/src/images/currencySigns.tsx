import { colored } from "common/views";
import CircleArrowDown from "lucide-react-native/icons/circle-arrow-down";
import DollarSign from "lucide-react-native/icons/dollar-sign";
import Euro from "lucide-react-native/icons/euro";
import IndianRupee from "lucide-react-native/icons/indian-rupee";
import JapaneseYen from "lucide-react-native/icons/japanese-yen";
import Lock from "lucide-react-native/icons/lock";
import PoundSterling from "lucide-react-native/icons/pound-sterling";
import RussianRuble from "lucide-react-native/icons/russian-ruble";
import SwissFranc from "lucide-react-native/icons/swiss-franc";
import TrendingUp from "lucide-react-native/icons/trending-up";
import type { ComponentType } from "react";
import { Path, Svg, type SvgProps } from "react-native-svg";
import { createIconOnDisc, DISC_VIEW_BOX } from "../icons/createIconOnDisc";
import { icon } from "../icons/Icon";

const FILLS_CIRCLE = "100%";
const WHITE = "#ffffff";

/** Draws a sign with lines, in the style of the icon set. */
const lines = (d: string) => (props: SvgProps) => (
  <Svg
    viewBox="0 0 24 24"
    fill="none"
    stroke="currentColor"
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Path d={d} />
  </Svg>
);

/**
 * Creates the icon of a currency. By default, the icon fills its parent, and has a background and some space around the
 * sign. If the caller sets a size, the icon is only the sign, and the caller draws the background.
 */
function sign(Sign: ComponentType<SvgProps>, background: string) {
  return colored(
    icon(
      ({ style, ...props }) =>
        props.width === FILLS_CIRCLE ? (
          <Sign
            viewBox={DISC_VIEW_BOX}
            style={[{ backgroundColor: background, borderRadius: 9999 }, style]}
            {...props}
          />
        ) : (
          <Sign viewBox="2 1 20 22" style={style} {...props} />
        ),
      FILLS_CIRCLE,
    ),
    WHITE,
  );
}

const fiat = (Sign: ComponentType<SvgProps>) => sign(Sign, "#757575");

const Coins = lines("M15 9A6 6 0 1 1 3 9a6 6 0 0 1 12 0ZM17.7 9.3a6 6 0 1 1-8.4 8.4");
const Krone = lines("M4.5 4.5v15M11 10.5l-6.5 4.5M7.5 13l4 6.5M16 19.5v-9M16 14c0-2.2 1.5-3.5 4-3.5");
const Won = lines("m3 5 4.5 14L12 5l4.5 14L21 5M2 10h20M2 14h20");
const Rand = lines("M7 20V4h5.5a4.5 4.5 0 0 1 0 9H7M12 13l5.5 7");
const Real = lines(
  "M3 19V5h3.5a3.7 3.7 0 0 1 0 7.4H3M6.5 12.4 10.5 19M21 9c-.6-1.3-1.7-2-3.2-2-1.8 0-3.2.9-3.2 2.5 0 3.5 6.7 1.6 6.7 5 0 1.6-1.5 2.5-3.4 2.5-1.6 0-2.9-.7-3.5-2M17.9 4.5v15",
);
const Ringgit = lines("M3 18.5v-13h3a3.3 3.3 0 0 1 0 6.6H3M6 12.1l3.5 6.4M13.5 18.5v-13L17.3 12 21 5.5v13");

const DollarCircle = fiat(DollarSign);
const YenCircle = fiat(JapaneseYen);
const KroneCircle = fiat(Krone);

// Currencies with the same sign share an icon. The text next to the icon shows which currency it is.
export const AudCircleSvg = DollarCircle;
export const CadCircleSvg = DollarCircle;
export const DollarCircleSvg = DollarCircle;
export const HkdCircleSvg = DollarCircle;
export const MxnCircleSvg = DollarCircle;
export const NzdCircleSvg = DollarCircle;
export const SgdCircleSvg = DollarCircle;
export const TwdCircleSvg = DollarCircle;
/** The dollar. The USDC coin is called `USDCircleSvg`. */
export const UsdCircleSvg = DollarCircle;
export const CnyCircleSvg = YenCircle;
export const JpyCircleSvg = YenCircle;
export const DdkCircleSvg = KroneCircle;
export const NokCircleSvg = KroneCircle;
export const SekCircleSvg = KroneCircle;
export const BrlCircleSvg = fiat(Real);
export const ChfCircleSvg = fiat(SwissFranc);
export const EurCircleSvg = fiat(Euro);
export const GbpCircleSvg = fiat(PoundSterling);
export const InrCircleSvg = fiat(IndianRupee);
export const KrwCircleSvg = fiat(Won);
export const MyrCircleSvg = fiat(Ringgit);
export const RubCircleSvg = fiat(RussianRuble);
export const ZarCircleSvg = fiat(Rand);

/** For an unknown currency, and for the filter that shows all wallets. Callers draw the background themselves. */
export const UnknownCircleSvg = sign(Coins, "transparent");
export const UnknownCircleArrowSvg = sign(CircleArrowDown, "transparent");

export const OrangeCircleSvg = createIconOnDisc(Coins, "#F7931A", 40);
export const WalletPrivateSvg = createIconOnDisc(Lock, "#4285F4", 40);
export const WalletTradingSvg = createIconOnDisc(TrendingUp, "#37CC33", 40);
