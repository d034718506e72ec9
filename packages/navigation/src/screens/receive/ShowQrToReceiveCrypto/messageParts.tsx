/*
 * Provides the container, title and text that make up a message about a purchase. The container
 * centres its children and keeps them clear of the bottom edge of the screen, depending on the
 * layout.
 */
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { EXTRA_BOTTOM_OFFSET, Heading, SafeAreaInset, SafeAreaLayout, useIsDimensions } from "ui";

/** A message about a purchase, in its sheet or dialog. */
export const Message = observer(function Message({ children }: { children: ReactNode }) {
  // The hook is called inside the JSX, but on every render, so the order of hooks stays the same.
  // The wide layout needs no safe-area inset, while the extra bottom offset applies in both
  // layouts.
  return (
    <Body
      insets={useIsDimensions("lg") ? SafeAreaInset.NONE : SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    >
      {children}
    </Body>
  );
});

const Body = variance(SafeAreaLayout)(() => ({
  root: { alignItems: "center", gap: 20, padding: 30 },
}));

export const MessageTitle = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 20, textAlign: "center", color: palette.textMain },
}));

export const MessageText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.textAdditional2,
  },
}));
