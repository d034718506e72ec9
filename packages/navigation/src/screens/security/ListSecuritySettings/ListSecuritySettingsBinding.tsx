import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { SettingsGroupTitle, SettingsPage } from "ui";
import {
  DevicesSvg,
  FileErrorSvg,
  FileTimeSvg,
  FileUploadSvg,
  FingerprintSvg,
  InfoSvg,
  PinCodeSvg,
} from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";
import { type SettingsRow, SettingsRows } from "../../../parts";
import { TwoFaProviderList } from "../TwoFaProviderList";

/** The phone's menu of security settings. */
export const ListSecuritySettingsBinding = observer(function ListSecuritySettingsBinding() {
  const strings = useStrings();
  const { palette } = useTheme();
  const way = useAppNavigation();
  return (
    <SettingsPage>
      <Group
        title={strings["2FA.security.walletAccess"]}
        rows={[
          {
            title: "secureSettingsScreen.pinCode",
            Icon: PinCodeSvg,
            testID: "mobile-secure-pin",
            onPress: () => way.open("CheckPin"),
          },
          {
            title: "secureSettingsScreen.biometric",
            Icon: FingerprintSvg,
            testID: "mobile-secure-bio",
            onPress: () => way.open("PromptBiometricSettings"),
          },
        ]}
      />
      <View>
        <SettingsGroupTitle
          first
          title={strings["secureSettingsScreen.twoFactorAuth"]}
          Icon={<InfoSvg color={palette.info} />}
          onIconPress={() => way.open("TwoFaIntroduction")}
        />
        <Blocks>
          <TwoFaProviderList />
        </Blocks>
      </View>
      <Group
        title={strings["secureSettingsScreen.sessionsTitle"]}
        rows={[
          {
            title: "secureSettingsScreen.whiteListIp",
            Icon: FileUploadSvg,
            testID: "allow-ip-btn",
            onPress: () => way.open("ListAllowedIp"),
          },
          {
            title: "secureSettingsScreen.blackListIp",
            Icon: FileErrorSvg,
            testID: "block-ip-btn",
            onPress: () => way.open("ListBlockedIp"),
          },
          {
            title: "secureSettingsScreen.history",
            Icon: FileTimeSvg,
            testID: "session-history-btn",
            onPress: () => way.open("ListSessionHistory"),
          },
          {
            title: "lgSecureSettingsScreen.sessionsActive",
            Icon: DevicesSvg,
            testID: "active-sessions-btn",
            onPress: () => way.open("ListActiveSessions"),
          },
        ]}
      />
    </SettingsPage>
  );
});

function Group({ title, rows }: { title: string; rows: readonly SettingsRow[] }) {
  return (
    <View>
      <SettingsGroupTitle first title={title} />
      <SettingsRows rows={rows} />
    </View>
  );
}

const Blocks = variance(View)(() => ({ root: { gap: 12 } }));
