/*
 * Icons for kinds of transactions, in two sets with the same seven drawings. The plain set has a
 * size of 20, and the rounded set fills the frame around it.
 */
import type { LucideIcon } from "lucide-react-native";
import ArrowDownLeft from "lucide-react-native/icons/arrow-down-left";
import ArrowDownToLine from "lucide-react-native/icons/arrow-down-to-line";
import ArrowRightLeft from "lucide-react-native/icons/arrow-right-left";
import ArrowUpFromLine from "lucide-react-native/icons/arrow-up-from-line";
import ArrowUpRight from "lucide-react-native/icons/arrow-up-right";
import Layers from "lucide-react-native/icons/layers";
import Undo from "lucide-react-native/icons/undo-2";
import { DISC_VIEW_BOX } from "./createIconOnDisc";
import { icon } from "./Icon";

/** Draws an icon that fills a round frame of any size. */
function rounded(Glyph: LucideIcon) {
  // `icon` uses "100%" for width and height, and the aspect ratio keeps the icon square. The sign
  // covers 24 of 44 units, so in a frame of 44 points it is 24 points wide, and the rest stays
  // empty.
  return icon(
    ({ style, ...props }) => <Glyph viewBox={DISC_VIEW_BOX} style={[{ aspectRatio: 1 }, style]} {...props} />,
    "100%",
  );
}

export const TransactionAllSvg = icon(Layers, 20);
export const TransactionIncomingSvg = icon(ArrowDownToLine, 20);
export const TransactionWithdrawSvg = icon(ArrowUpFromLine, 20);
export const TransactionExchangeSvg = icon(ArrowRightLeft, 20);
export const TransactionRollbackSvg = icon(Undo, 20);
/**
 * Points down to the left, and `TransactionFromSvg` up to the right. The rounded pair below keeps
 * the same directions.
 */
export const TransactionToSvg = icon(ArrowDownLeft, 20);
export const TransactionFromSvg = icon(ArrowUpRight, 20);

export const TransactionAllRoundedSvg = rounded(Layers);
export const TransactionIncomingRoundedSvg = rounded(ArrowDownToLine);
export const TransactionWithdrawRoundedSvg = rounded(ArrowUpFromLine);
export const TransactionExchangeRoundedSvg = rounded(ArrowRightLeft);
export const TransactionRollbackRoundedSvg = rounded(Undo);
export const TransactionToRoundedSvg = rounded(ArrowDownLeft);
export const TransactionFromRoundedSvg = rounded(ArrowUpRight);
