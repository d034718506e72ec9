import { colored } from "common/views";
import CreditCard from "lucide-react-native/icons/credit-card";
import EyeOff from "lucide-react-native/icons/eye-off";
import RotateCcwClock from "lucide-react-native/icons/rotate-ccw-clock";
import TriangleExclamationPoint from "lucide-react-native/icons/triangle-exclamation-point";
import { Circle, Path, Svg } from "react-native-svg";
import { CircledTrashSvg } from "../icons/actions";
import { icon } from "../icons/Icon";
import { ExchangeSvg as ExchangeAltSvg, ReceiveSvg, SendSvg } from "../icons/wallet";

const WHITE = "#ffffff";
const ORANGE = "#F7931A";

export { CircledTrashSvg, ExchangeAltSvg, ReceiveSvg, SendSvg };
export const HistorySmallSvg = icon(RotateCcwClock);
export const BuySvg = colored(icon(CreditCard), ORANGE);

// White versions for the button of the open tab, which has a coloured background.
export const ReceiveWhiteSvg = colored(ReceiveSvg, WHITE);
export const SendWhiteSvg = colored(SendSvg, WHITE);
export const ExchangeWhiteAltSvg = colored(ExchangeAltSvg, WHITE);
export const HistorySmallWhiteSvg = colored(HistorySmallSvg, WHITE);

/** Orange by default. Pass another colour on coloured banners. */
export const WarningSvg = colored(icon(TriangleExclamationPoint), ORANGE);
export const CloseEye = colored(icon(EyeOff, 28), WHITE);

/** Always white, for dark or coloured backgrounds. */
export const LightSpinnerSvg = icon(
  (props) => (
    <Svg viewBox="0 0 24 24" fill="none" stroke={WHITE} strokeWidth={2.5} {...props}>
      <Circle cx={12} cy={12} r={10} opacity={0.35} />
      <Path d="M12 2a10 10 0 0 1 10 10" strokeLinecap="round" />
    </Svg>
  ),
  24,
);
