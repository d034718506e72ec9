/*
 * Draws a bordered box with an icon on a colored strip and the caller's content beside it.
 */
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { WarningSvg } from "ui/icons";

/** A box that marks what the user should know before he goes on. */
export const Warning = observer(function Warning({ children }: { children: ReactNode }) {
  return (
    <Box>
      <Strip>
        <WarningSvg color={useTheme().palette.whitey} />
      </Strip>
      <Body>{children}</Body>
    </Box>
  );
});

/**
 * `flexShrink` lets a long text wrap when it stands in a row, where it would otherwise run over
 * the edge.
 */
export const WarningText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    color: palette.textPrimary,
  },
}));

/**
 * `overflow` clips the square corners of the strip to the rounded border.
 */
const Box = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: palette.primary,
    borderRadius: 6,
    backgroundColor: palette.additional2,
  },
}));

/**
 * Has no height of its own, because the row stretches it to the height of the content.
 */
const Strip = variance(View)(({ palette }) => ({
  root: { width: 40, alignItems: "center", justifyContent: "center", backgroundColor: palette.primary },
}));

const Body = variance(View)(() => ({ root: { flex: 1, padding: 10 } }));
