/*
 * Renders a centered title above a line with the connection status, in the colors of the current
 * theme. The component is an observer, so it renders again when observable state that it has read
 * changes.
 */
import { ConnectionStatus } from "common";
import { useTheme } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";

/** Shows that the app runs and whether it has its server. */
export const StartPage = observer(function StartPage() {
  const { connectionState } = useRoot();
  const { palette } = useTheme();
  // Only `Open` counts as connected. Any other status shows "Not connected".
  return (
    <View
      style={{
        flex: 1,
        alignItems: "center",
        justifyContent: "center",
        gap: 8,
        backgroundColor: palette.background,
      }}
    >
      <Text style={{ color: palette.textMain, fontSize: 26 }}>Tovrin Wallet</Text>
      <Text style={{ color: palette.textAdditional2 }}>
        {connectionState.latestStatus === ConnectionStatus.Open ? "Connected" : "Not connected"}
      </Text>
    </View>
  );
});
