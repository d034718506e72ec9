import { variance } from "common/views";
import { type ReactNode, useMemo } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { AboveKeyboard } from "ui";

/**
 * The area below the header. It stays clear of the system's navigation buttons and the keyboard, and is blurred while a
 * popup covers it.
 */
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
