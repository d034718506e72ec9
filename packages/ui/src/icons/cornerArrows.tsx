import ArrowDownLeft from "lucide-react-native/icons/arrow-down-left";
import ArrowUpRight from "lucide-react-native/icons/arrow-up-right";
import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";

/** Without the room around them, which other signs don't have, and with lines as thick as theirs. */
const enlarged = (Arrow: ComponentType<SvgProps>) => (props: SvgProps) => (
  <Arrow viewBox="4 4 16 16" strokeWidth={4 / 3} {...props} />
);

export const ReceiveArrow = enlarged(ArrowDownLeft);
export const SendArrow = enlarged(ArrowUpRight);
