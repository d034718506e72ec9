import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { useLoadWhenReady } from "../../../loading";
import { useWay } from "../../../way";
import { useTwoFaProviders } from "../useTwoFaProviders";
import { SecuritySettingsScreen } from "./SecuritySettingsScreen";

export const ListSecuritySettingsBinding = observer(function ListSecuritySettingsBinding() {
  const { accountStore, twoFaSettingsState } = useRoot();
  const way = useWay();
  const providers = useTwoFaProviders();
  const hasTwoFa = accountStore.account?.tfa && twoFaSettingsState.currentTwoFaProvider !== undefined;
  useLoadWhenReady(useCallback(() => void twoFaSettingsState.refresh(), [twoFaSettingsState]));
  return (
    <SecuritySettingsScreen
      providers={providers}
      onTwoFaInfoPress={() => way.open("TwoFaIntroduction")}
      onTwoFaSettingsPress={hasTwoFa ? () => way.open("ShowTwoFaSettings") : undefined}
      onPinPress={() => way.open("CheckPin")}
      onBiometricPress={() => way.open("PromptBiometricSettings")}
      onAllowedIpPress={() => way.open("ListAllowedIp")}
      onBlockedIpPress={() => way.open("ListBlockedIp")}
      onSessionHistoryPress={() => way.open("ListSessionHistory")}
      onActiveSessionsPress={() => way.open("ListActiveSessions")}
    />
  );
});
