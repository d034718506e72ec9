/*
 * Frames the two-factor settings with a navigation bar and controls how the user leaves them. The
 * button in the bar and the system's back action share one `leave` function, so that unsaved
 * changes get the same treatment either way.
 */
import { useIsFocused } from "@react-navigation/native";
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { BackButton, NavigationBar, useBackPress } from "ui";
import { useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { createHeaderHelpButton } from "../../../parts";
import { TwoFaSettingsScreen } from "./TwoFaSettingsScreen";
import { useLeaveTwoFaSettings } from "./useLeaveTwoFaSettings";

export const ShowTwoFaStatusBinding = observer(function ShowTwoFaStatusBinding() {
  // While `account` is missing, the comparison with `false` below doesn't match, so the screen
  // stays open until the state is known.
  const { accountStore, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const isFocused = useIsFocused();
  // A link or the back button can open this screen while two-factor authentication is off. Close it then, so that users
  // don't believe they're protected.
  useLeaveScreenWhen(accountStore.account?.tfa === false, () => appNavigation.backTo("ListSecuritySettings"));
  const leave = useLeaveTwoFaSettings();
  // Take over the back action only while there are edits and this screen has the focus. Otherwise
  // this handler could act on a press meant for a screen opened on top, such as the prompt for a
  // code.
  useBackPress(isFocused && twoFaSettingsState.isEdited, leave);
  return (
    <Screen>
      <NavigationBar
        title={strings["2FA.security.settings2FA"]}
        leftButton={<BackButton onPress={leave} />}
        rightButton={createHeaderHelpButton("whatIs2FaAuthentication")}
      />
      <TwoFaSettingsScreen />
    </Screen>
  );
});

const Screen = variance(View)(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.uiPrimary },
}));
