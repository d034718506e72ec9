/*
 * Lays out the phone's security menu in three groups: access to the wallet, two-factor
 * authentication and sessions. It neither navigates nor loads anything: the provider rows arrive
 * ready to show, and the remaining rows and the info icon call the functions in `Props`. The
 * caller thus decides where each press leads.
 */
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
  GearSvg,
  InfoSvg,
  PinCodeSvg,
} from "ui/icons";
import { type SettingsRow, SettingsRows } from "../../../parts";

/** What each row opens. */
interface Props {
  /**
   * Shown in the given order, below the row for the two-factor settings if there is one.
   */
  providers: readonly SettingsRow[];
  /**
   * Called by the info icon beside the group's title, not by a row.
   */
  onTwoFaInfoPress: () => void;
  /** Not without two-factor authentication. */
  onTwoFaSettingsPress?: () => void;
  /**
   * This function and those below are required, because their rows are shown whether or not
   * two-factor authentication is on.
   */
  onPinPress: () => void;
  onBiometricPress: () => void;
  /**
   * Belongs to the row whose text key ends in `whiteListIp`. The blocked addresses below belong to
   * `blackListIp`.
   */
  onAllowedIpPress: () => void;
  onBlockedIpPress: () => void;
  onSessionHistoryPress: () => void;
  onActiveSessionsPress: () => void;
}

/** The phone's menu of all that protects the wallet. */
export const SecuritySettingsScreen = observer(function SecuritySettingsScreen({
  providers,
  ...actions
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // The two-factor group is written out in full, because `Group` has no place for an icon in the
  // title or for a second list of rows.
  return (
    <SettingsPage>
      <Group
        title={strings["2FA.security.walletAccess"]}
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
      <View>
        <SettingsGroupTitle
          first
          title={strings["secureSettingsScreen.twoFactorAuth"]}
          Icon={<InfoSvg color={palette.info} />}
          onIconPress={actions.onTwoFaInfoPress}
        />
        <Blocks>
          {actions.onTwoFaSettingsPress && (
            <SettingsRows
              rows={[
                {
                  title: "2FA.security.settings2FA",
                  Icon: GearSvg,
                  testID: "settings-2fa-btn",
                  onPress: actions.onTwoFaSettingsPress,
                },
              ]}
            />
          )}
          <SettingsRows rows={providers} />
        </Blocks>
      </View>
      <Group
        title={strings["secureSettingsScreen.sessionsTitle"]}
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
    </SettingsPage>
  );
});

/**
 * A title above a single list of rows. `title` is text that has already been looked up, while the
 * titles inside `rows` are still text keys.
 */
function Group({ title, rows }: { title: string; rows: readonly SettingsRow[] }) {
  return (
    <View>
      <SettingsGroupTitle first title={title} />
      <SettingsRows rows={rows} />
    </View>
  );
}

/**
 * Separates the settings row from the provider rows. Without `onTwoFaSettingsPress` there is only
 * one child, and the gap has no effect.
 */
const Blocks = variance(View)(() => ({ root: { gap: 12 } }));
