/*
 * Renders one line of a transaction's details: a label, a value, and optional icon buttons for
 * copying text and opening a link. The row keeps no state of its own. The caller decides which
 * buttons appear by passing or leaving out `copied` and `link`; a press on the first hands the
 * text back through `onCopy`, while the second goes straight to `location`.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { CopySvg, OpenLinkSVG } from "ui/icons";

export interface DetailsRowProps {
  label: string;
  /**
   * Any falsy value is shown as "-", which includes the number 0, so pass a zero amount as text.
   */
  value: ReactNode;
  /** The whole of what the value may show only in part. */
  copied?: string;
  link?: string;
  testID?: string;
  /** Without a line above it. */
  isFirst: boolean;
  /**
   * Receives `copied` and not `value`, because `value` can be any React node and may show a
   * shortened text.
   */
  onCopy: (text: string) => void;
}

export const DetailsRow = observer(function DetailsRow({
  label,
  value,
  copied,
  link,
  testID,
  isFirst,
  onCopy,
}: DetailsRowProps) {
  const strings = useStrings();
  const { location } = useRoot();
  const { palette } = useTheme();
  return (
    <Row testID={testID} isFirst={isFirst}>
      <Label>{`${label}:`}</Label>
      <Value>{value || "-"}</Value>
      {copied && (
        <TouchableOpacity
          accessibilityLabel={strings["receiveCryptoScreen.copy"]}
          hitSlop={10}
          onPress={() => onCopy(copied)}
        >
          <CopySvg width={16} height={16} color={palette.uiMain} />
        </TouchableOpacity>
      )}
      {link && (
        <TouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={strings["walletStatement.OpenButton"]}
          hitSlop={10}
          onPress={() => void location.open(link)}
        >
          <OpenLinkSVG width={16} height={16} color={palette.uiMain} />
        </TouchableOpacity>
      )}
    </Row>
  );
});

/**
 * A minimum height lets the row grow with a long value. One line needs 20 + 2 × 12 + 1 = 45, so
 * the row stays at 48; two lines need 65.
 */
const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 15,
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: palette.uiSecondary,
  },
  isFirst: { borderTopWidth: 0 },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 20, color: palette.textPrimary },
}));

const Value = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    flex: 1,
    fontSize: 14,
    lineHeight: 20,
    textAlign: "right",
    color: palette.textSecondary,
  },
}));
