import { colored } from "common/views";
import ArrowRightLeft from "lucide-react-native/icons/arrow-right-left";
import CreditCard from "lucide-react-native/icons/credit-card";
import EyeOff from "lucide-react-native/icons/eye-off";
import RotateCcwClock from "lucide-react-native/icons/rotate-ccw-clock";
import Trash from "lucide-react-native/icons/trash";
import TriangleExclamationPoint from "lucide-react-native/icons/triangle-exclamation-point";
import { Circle, Path, Svg } from "react-native-svg";
import { ReceiveArrow, SendArrow } from "../icons/cornerArrows";
import { icon } from "../icons/Icon";
import { onDisc } from "../icons/onDisc";

const WHITE = "#ffffff";
const ORANGE = "#F7931A";

export const ReceiveSvg = icon(ReceiveArrow);
export const SendSvg = icon(SendArrow);
export const ExchangeAltSvg = icon(ArrowRightLeft);
export const HistorySmallSvg = icon(RotateCcwClock);
export const BuySvg = colored(icon(CreditCard), ORANGE);

// On the filled button of the tab that is open.
export const ReceiveWhiteSvg = colored(ReceiveSvg, WHITE);
export const SendWhiteSvg = colored(SendSvg, WHITE);
export const ExchangeWhiteAltSvg = colored(ExchangeAltSvg, WHITE);
export const HistorySmallWhiteSvg = colored(HistorySmallSvg, WHITE);

/** Callers on a coloured banner give it a colour. */
export const WarningSvg = colored(icon(TriangleExclamationPoint), ORANGE);
export const CloseEye = colored(icon(EyeOff, 28), WHITE);

export const CircledTrashSvg = onDisc(Trash, "#F74249", 24);

/** For coloured grounds. */
export const LightSpinnerSvg = icon(
  (props) => (
    <Svg viewBox="0 0 24 24" fill="none" stroke={WHITE} strokeWidth={2.5} {...props}>
      <Circle cx={12} cy={12} r={10} opacity={0.35} />
      <Path d="M12 2a10 10 0 0 1 10 10" strokeLinecap="round" />
    </Svg>
  ),
  24,
);
