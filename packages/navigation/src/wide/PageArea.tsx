import { variance } from "common/views";
import { type ReactNode, useMemo } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { AboveKeyboard } from "ui";

/** What stands below the header, clear of the system's buttons and the keyboard. A popup over it leaves it out of focus. */
export function PageArea({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const innerInsets = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  return (
    <Area isCovered={isCovered} style={{ paddingBottom: insets.bottom }}>
      <SafeAreaInsetsContext value={innerInsets}>
        <AboveKeyboard below={insets.bottom}>{children}</AboveKeyboard>
      </SafeAreaInsetsContext>
    </Area>
  );
}

const Area = variance(View)(() => ({
  root: { flex: 1 },
  isCovered: { filter: "blur(3px)" },
}));
