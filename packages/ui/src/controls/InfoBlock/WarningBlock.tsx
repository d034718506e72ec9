/*
 * Renders a box with a coloured strip that holds the warning icon, and beside it the text,
 * followed by any children in the same row. The parts are themed components that take their
 * colours from the palette.
 */
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { WarningSvg } from "../../icons";

/** A framed warning, for example that a new limit doesn't apply yet. */
export const WarningBlock = observer(function WarningBlock({
  text,
  children,
}: {
  text: ReactNode;
  /** Rendered after the text. */
  children?: ReactNode;
}) {
  return (
    <Box>
      <Strip>
        <WarningSvg color={useTheme().palette.whitey} />
      </Strip>
      <Body>
        <Notice>{text}</Notice>
        {children}
      </Body>
    </Box>
  );
});

/**
 * The strip has square corners and touches the frame, so `overflow` must stay hidden to clip it to
 * the rounded corners. As a row, the box also stretches the strip to the height of the text.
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

const Strip = variance(View)(({ palette }) => ({
  root: { width: 40, alignItems: "center", justifyContent: "center", backgroundColor: palette.primary },
}));

const Body = variance(View)(() => ({
  root: { flex: 1, flexDirection: "row", alignItems: "center", gap: 10, padding: 10 },
}));

/**
 * Takes the width that the children leave, which pushes them to the right end.
 */
const Notice = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flex: 1, fontSize: 14, lineHeight: 20, color: palette.textPrimary },
}));
