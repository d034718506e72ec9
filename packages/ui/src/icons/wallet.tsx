/*
 * Turns Lucide line drawings and the two arrows from `sendAndReceiveArrows` into icons with
 * `icon`, whose second argument is the size. Several drawings are wrapped twice, once at 30 and
 * once with the size left to `icon`, so a change to such a drawing shows in both. The clock at the
 * end is drawn by hand because it needs two colours.
 */
import ArrowRightLeft from "lucide-react-native/icons/arrow-right-left";
import AtSign from "lucide-react-native/icons/at-sign";
import BadgePercent from "lucide-react-native/icons/badge-percent";
import Bug from "lucide-react-native/icons/bug";
import CalendarDays from "lucide-react-native/icons/calendar-days";
import Coins from "lucide-react-native/icons/coins";
import CreditCard from "lucide-react-native/icons/credit-card";
import Network from "lucide-react-native/icons/network";
import RotateCcwClock from "lucide-react-native/icons/rotate-ccw-clock";
import Wallet from "lucide-react-native/icons/wallet";
import { Circle, Path, Svg } from "react-native-svg";
import { DISC_VIEW_BOX } from "./createIconOnDisc";
import { createTwoColourIcon, icon } from "./Icon";
import { ReceiveArrow, SendArrow } from "./sendAndReceiveArrows";

export const WalletsTabSvg = icon(Wallet, 30);
export const ReceiveTabSvg = icon(ReceiveArrow, 30);
export const ExchangeTabSvg = icon(ArrowRightLeft, 30);
export const SendTabSvg = icon(SendArrow, 30);
export const HistoryTabSvg = icon(RotateCcwClock, 30);
export const DebugTabSvg = icon(Bug, 30);

export const ReceiveSvg = icon(ReceiveArrow);
export const SendSvg = icon(SendArrow);
export const ExchangeSvg = icon(ArrowRightLeft);
export const ExchanfeTipsSvg = icon(BadgePercent);
export const WalletSvg = icon(Wallet);
export const CoinSvg = icon(Coins);
export const CardSvg = icon(CreditCard);
export const BlockchainSvg = icon(Network);
export const AtAddressSvg = icon(AtSign);
export const CalendarWithoutCircle = icon(CalendarDays);

/** Has some space around it, because it is shown inside a circle. */
export const CalendarSvg = icon((props) => <CalendarDays viewBox={DISC_VIEW_BOX} {...props} />, 40);

/**
 * `secondColor` is taken out of the props so that it is not passed on to `Svg`. The filled circle
 * has to come before the clock hands, which would otherwise be hidden under it. The drawing sets
 * no view box, so its coordinates are meant for the size of 30: the arc has its centre at 15 15
 * and a radius of 12.
 */
export const HistorySvg = createTwoColourIcon(
  ({ secondColor, ...props }) => (
    <Svg fill="none" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" {...props}>
      <Path stroke="currentColor" d="M3 15A12 12 0 1 0 15 3c-3.4 0-6.6 1.3-9 3.65L3 9.6M3 3v6.6h6.6" />
      <Circle cx={15} cy={15} r={7} fill="currentColor" />
      <Path stroke={secondColor} d="M15 11v4l2.6 1.6" />
    </Svg>
  ),
  30,
);
