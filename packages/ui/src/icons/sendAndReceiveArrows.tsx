import ArrowDownLeft from "lucide-react-native/icons/arrow-down-left";
import ArrowUpRight from "lucide-react-native/icons/arrow-up-right";
import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";

/** Makes an arrow match the other icons. Removes the extra space around it, and makes its lines as thick as theirs. */
const enlarged = (Arrow: ComponentType<SvgProps>) => (props: SvgProps) => (
  <Arrow viewBox="4 4 16 16" strokeWidth={4 / 3} {...props} />
);

export const ReceiveArrow = enlarged(ArrowDownLeft);
export const SendArrow = enlarged(ArrowUpRight);
