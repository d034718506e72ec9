import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaScrollView, SettingsGroupTitle } from "ui";
import { DevicesSvg, FileErrorSvg, FileTimeSvg, FileUploadSvg, FingerprintSvg, PinCodeSvg } from "ui/icons";
import { SettingsRows } from "./SettingsRows";

/** What each row opens. Rows without an action don't show. */
interface Props {
  onPinPress?: () => void;
  onBiometricPress?: () => void;
  onAllowedIpPress?: () => void;
  onBlockedIpPress?: () => void;
  onSessionHistoryPress?: () => void;
  onActiveSessionsPress?: () => void;
}

/** The phone's menu of all that protects the wallet. */
export const SecuritySettingsScreen = observer(function SecuritySettingsScreen(actions: Props) {
  const strings = useStrings();
  return (
    <Page insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      <SettingsGroupTitle first title={strings["2FA.security.walletAccess"]} />
      <SettingsRows
        rows={[
          {
            title: "secureSettingsScreen.pinCode",
            Icon: PinCodeSvg,
            testID: "mobile-secure-pin",
            onPress: actions.onPinPress,
          },
          {
            title: "secureSettingsScreen.biometric",
            Icon: FingerprintSvg,
            testID: "mobile-secure-bio",
            onPress: actions.onBiometricPress,
          },
        ]}
      />
      <SettingsGroupTitle title={strings["secureSettingsScreen.sessionsTitle"]} />
      <SettingsRows
        rows={[
          {
            title: "secureSettingsScreen.whiteListIp",
            Icon: FileUploadSvg,
            testID: "allow-ip-btn",
            onPress: actions.onAllowedIpPress,
          },
          {
            title: "secureSettingsScreen.blackListIp",
            Icon: FileErrorSvg,
            testID: "block-ip-btn",
            onPress: actions.onBlockedIpPress,
          },
          {
            title: "secureSettingsScreen.history",
            Icon: FileTimeSvg,
            testID: "session-history-btn",
            onPress: actions.onSessionHistoryPress,
          },
          {
            title: "lgSecureSettingsScreen.sessionsActive",
            Icon: DevicesSvg,
            testID: "active-sessions-btn",
            onPress: actions.onActiveSessionsPress,
          },
        ]}
      />
    </Page>
  );
});

const Page = variance(SafeAreaScrollView)(
  ({ palette }) => ({
    root: { flex: 1, backgroundColor: palette.uiPrimary },
  }),
  () => ({ contentContainerStyle: { padding: 16 } }),
);
