/*
 * Builds the phone's security menu from three groups: access to the wallet, two-factor providers
 * and sessions. Only the first group's rows are defined here, while the other two groups leave
 * their content to `TwoFaProviderList` and `SessionsMenuRows`. Presses on the rows and on the info
 * icon open further steps through `appNavigation`.
 */
import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { SettingsGroupTitle, SettingsPage } from "ui";
import { FingerprintSvg, InfoSvg, PinCodeSvg } from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";
import { SettingsRows } from "../../../parts";
import { SessionsMenuRows } from "../../sessions/SessionsMenuRows";
import { TwoFaProviderList } from "../TwoFaProviderList";

/** The phone's menu of security settings. */
export const ListSecuritySettingsBinding = observer(function ListSecuritySettingsBinding() {
  // Only the group titles are looked up here. The rows pass on their text keys unchanged.
  const strings = useStrings();
  const { palette } = useTheme();
  const appNavigation = useAppNavigation();
  return (
    <SettingsPage>
      <View>
        <SettingsGroupTitle first title={strings["2FA.security.walletAccess"]} />
        <SettingsRows
          rows={[
            {
              title: "secureSettingsScreen.pinCode",
              Icon: PinCodeSvg,
              testID: "mobile-secure-pin",
              // Asks for the current PIN first, because `PromptNewPin` needs it as its `oldPin`
              // parameter.
              onPress: () => appNavigation.open("CheckPin"),
            },
            {
              title: "secureSettingsScreen.biometric",
              Icon: FingerprintSvg,
              testID: "mobile-secure-bio",
              onPress: () => appNavigation.open("PromptBiometricSettings"),
            },
          ]}
        />
      </View>
      <View>
        <SettingsGroupTitle
          first
          title={strings["secureSettingsScreen.twoFactorAuth"]}
          Icon={<InfoSvg color={palette.info} />}
          onIconPress={() => appNavigation.open("TwoFaIntroduction")}
        />
        <Blocks>
          <TwoFaProviderList />
        </Blocks>
      </View>
      <View>
        <SettingsGroupTitle first title={strings["secureSettingsScreen.sessionsTitle"]} />
        <SessionsMenuRows />
      </View>
    </SettingsPage>
  );
});

/**
 * `gap` only separates direct children, so it spaces the providers only if `TwoFaProviderList`
 * adds no view of its own around them.
 */
const Blocks = variance(View)(() => ({ root: { gap: 12 } }));
