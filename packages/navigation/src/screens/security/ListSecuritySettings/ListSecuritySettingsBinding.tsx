import { CommonActions } from "@react-navigation/native";
import { type ScreenName, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { useLoadWhenReady } from "../../../loading";
import { type PhoneScreenProps, useCanOpen } from "../../../way";
import { useTwoFaProviders } from "../useTwoFaProviders";
import { SecuritySettingsScreen } from "./SecuritySettingsScreen";

export const ListSecuritySettingsBinding = observer(function ListSecuritySettingsBinding({
  navigation,
}: PhoneScreenProps<"ListSecuritySettings">) {
  const { accountStore, twoFaSettingsState } = useRoot();
  const canOpen = useCanOpen();
  const open = (name: ScreenName) =>
    canOpen(name) ? () => navigation.dispatch(CommonActions.navigate(name)) : undefined;
  const providers = useTwoFaProviders();
  const hasTwoFa = accountStore.account?.tfa && twoFaSettingsState.currentTwoFaProvider !== undefined;
  useLoadWhenReady(useCallback(() => void twoFaSettingsState.refresh(), [twoFaSettingsState]));
  return (
    <SecuritySettingsScreen
      providers={providers}
      onTwoFaInfoPress={() => navigation.navigate("TwoFaIntroduction")}
      onTwoFaSettingsPress={hasTwoFa ? open("ShowTwoFaSettings") : undefined}
      onPinPress={open("CheckPin")}
      onBiometricPress={open("PromptBiometricSettings")}
      onAllowedIpPress={open("ListAllowedIp")}
      onBlockedIpPress={open("ListBlockedIp")}
      onSessionHistoryPress={open("ListSessionHistory")}
      onActiveSessionsPress={open("ListActiveSessions")}
    />
  );
});
