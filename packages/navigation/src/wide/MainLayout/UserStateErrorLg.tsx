/*
 * Draws a pressable banner whose color, icon and text come from separate hooks. It doesn't check
 * whether there is an error: `MainLayout` renders it only when there is one, and decides what a
 * press opens.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { useStateErrorColor, useStateErrorIcon, useStateErrorText } from "ui";
import { VerificationHelpButton } from "../../parts";

/** Explains in a banner above the page why the user's account is restricted. */
export const UserStateErrorLg = observer(function UserStateErrorLg({ onPress }: { onPress: () => void }) {
  const { palette } = useTheme();
  // The hooks inside this JSX must run on every render in the same order, so don't put them behind
  // a condition. `palette.info` fills in when there is no color for the state.
  return (
    <Banner
      activeOpacity={0.8}
      style={{ backgroundColor: useStateErrorColor() ?? palette.info }}
      onPress={onPress}
    >
      {useStateErrorIcon()}
      <Status testID="main_KYC_status">{useStateErrorText()}</Status>
      <VerificationHelpButton />
    </Banner>
  );
});

const Banner = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));

const Status = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.whitey },
}));
