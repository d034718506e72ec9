import { CommonActions } from "@react-navigation/native";
import type { ScreenName } from "core";
import { observer } from "mobx-react-lite";
import { type PhoneScreenProps, useCanOpen } from "../../../helpers";
import { SecuritySettingsScreen } from "./SecuritySettingsScreen";

export const ListSecuritySettingsBinding = observer(function ListSecuritySettingsBinding({
  navigation,
}: PhoneScreenProps<"ListSecuritySettings">) {
  const canOpen = useCanOpen();
  const open = (name: ScreenName) =>
    canOpen(name) ? () => navigation.dispatch(CommonActions.navigate(name)) : undefined;
  return (
    <SecuritySettingsScreen
      onPinPress={open("CheckPin")}
      onBiometricPress={open("PromptBiometricSettings")}
      onAllowedIpPress={open("ListAllowedIp")}
      onBlockedIpPress={open("ListBlockedIp")}
      onSessionHistoryPress={open("ListSessionHistory")}
      onActiveSessionsPress={open("ListActiveSessions")}
    />
  );
});
