import { limitWindowWidth, useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";

/** There is no layout for wide windows yet: they show the phone's in a column, and every view takes that for the window. */
const WIDTH = 480;
limitWindowWidth(WIDTH);

export const PhoneColumn = observer(function PhoneColumn({ children }: { children: ReactNode }) {
  const { palette } = useTheme();
  return (
    <View style={{ flex: 1, alignItems: "center", backgroundColor: palette.uiPrimary }}>
      <View style={{ flex: 1, width: "100%", maxWidth: WIDTH }}>{children}</View>
    </View>
  );
});
