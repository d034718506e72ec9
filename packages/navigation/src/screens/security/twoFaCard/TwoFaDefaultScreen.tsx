import { TouchableOpacity, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { View } from "react-native";
import { BodyTag, CardHeader, InfoTextTag } from "ui/cards";
import { GearSvg, InfoSvg } from "ui/icons";
import { useLoadWhenReady } from "../../../loading";
import { SettingsRows } from "../../../parts";
import { useWay } from "../../../way";
import { TwoFaFaqButton } from "../TwoFaFaqButton";
import { useTwoFaProviders } from "../useTwoFaProviders";

/** The providers to choose from, with those that the user has. */
export const TwoFaDefaultScreen = observer(function TwoFaDefaultScreen() {
  const { accountStore, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  const way = useWay();
  const providers = useTwoFaProviders();
  useLoadWhenReady(useCallback(() => void twoFaSettingsState.refresh(), [twoFaSettingsState]));
  return (
    <>
      <CardHeader title={strings["lgSecureSettingsScreen.twoFACardTitle"]}>
        <TouchableOpacity
          testID="secure_tfa_info_icon"
          accessibilityLabel={strings["2fa.tooltip"]}
          hitSlop={10}
          style={{ marginLeft: 8 }}
          onPress={() => way.open("TwoFaIntroduction")}
        >
          <InfoSvg color={palette.info} />
        </TouchableOpacity>
      </CardHeader>
      <BodyTag>
        <InfoTextTag withBottom>{strings["2FA.webSection.desc"]}</InfoTextTag>
        <Groups>
          {twoFaSettingsState.currentTwoFaProvider && accountStore.account?.tfa && (
            <SettingsRows
              framed
              rows={[
                {
                  title: "2FA.security.settings2FA",
                  Icon: GearSvg,
                  testID: "settings-2fa-btn",
                  onPress: () => way.open("ShowTwoFaSettings"),
                },
              ]}
            />
          )}
          <SettingsRows framed rows={providers} />
        </Groups>
        <TwoFaFaqButton testID="2fa-enable" style={{ marginTop: "auto" }} />
      </BodyTag>
    </>
  );
});

const Groups = variance(View)(() => ({ root: { gap: 15, marginBottom: 20 } }));
