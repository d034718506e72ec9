/*
 * Frames the provider list with the card's header and body, and adds two ways to learn more: an
 * info icon that opens the introduction, and a FAQ button at the bottom. It takes no props and
 * reads nothing from the account, so `TwoFaCard` can use it both as the first view and as a
 * fallback.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { BodyTag, CardHeader, InfoTextTag } from "ui/cards";
import { InfoSvg } from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";
import { TwoFaFaqButton } from "../TwoFaFaqButton";
import { TwoFaProviderList } from "../TwoFaProviderList";

/** The first step of the two-factor card. Lists the providers of one-time codes. */
export const TwoFaDefaultScreen = observer(function TwoFaDefaultScreen() {
  const strings = useStrings();
  const { palette } = useTheme();
  const appNavigation = useAppNavigation();
  return (
    <>
      <CardHeader title={strings["lgSecureSettingsScreen.twoFACardTitle"]}>
        <TouchableOpacity
          testID="secure_tfa_info_icon"
          accessibilityLabel={strings["2fa.tooltip"]}
          hitSlop={10}
          style={{ marginLeft: 8 }}
          onPress={() => appNavigation.open("TwoFaIntroduction")}
        >
          <InfoSvg color={palette.info} />
        </TouchableOpacity>
      </CardHeader>
      <BodyTag>
        <InfoTextTag withBottom>{strings["2FA.webSection.desc"]}</InfoTextTag>
        <Groups>
          <TwoFaProviderList framed />
        </Groups>
        <TwoFaFaqButton testID="2fa-enable" style={{ marginTop: "auto" }} />
      </BodyTag>
    </>
  );
});

/**
 * The bottom margin keeps 20 between the list and the FAQ button when the card is full, because
 * the button's `auto` margin only takes up spare height.
 */
const Groups = variance(View)(() => ({ root: { gap: 15, marginBottom: 20 } }));
