import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonColor, ButtonVariant } from "ui";
import { CopySvg } from "ui/icons";
import {
  type ScreenProps,
  useAppNavigation,
  useCloseWhenCovered,
  useLeaveScreenWhen,
} from "../../../appNavigation";
import { useSetupKey } from "../LinkAuthenticator";
import { Prompt } from "../prompts";
import { QrCodeCard } from "../QrCodeCard";

/** Shows the setup key as a QR code and as text, for an authenticator on another device. */
export const TwoFaShowSecretQrBinding = observer(function TwoFaShowSecretQrBinding(
  screen: ScreenProps<"TwoFaShowSecretQr">,
) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { accountStore } = useRoot();
  const givenSecret = screen.route.params?.secret;
  const { getSecret, getOtpAuthUri, onCopySecret } = useSetupKey(givenSecret);
  const secret = getSecret();
  useCloseWhenCovered();
  // If a link has opened this screen, the route contains no key. Leave if two-factor authentication is already on,
  // because the server would reject codes from a new key.
  useLeaveScreenWhen(!givenSecret && accountStore.account?.tfa === true, appNavigation.back);
  return secret ? (
    <Prompt label={strings["showQr.screenTitle"]} onClose={appNavigation.back}>
      <Middle>
        <QrCodeCard testID="secure_tfa_qr_img" text={getOtpAuthUri()} />
        <Key testID="2fa-key" numberOfLines={2}>
          {secret}
        </Key>
        <Button
          testID="secure_tfa_qr_copy_btn"
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          Icon={CopySvg}
          title={strings["2FA.QR.copy"]}
          style={{ width: "100%", maxWidth: 320 }}
          onPress={() => void onCopySecret()}
        />
      </Middle>
    </Prompt>
  ) : null;
});

const Middle = variance(View)(() => ({ root: { gap: 20, alignItems: "center" } }));

const Key = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("600"),
    fontSize: 14,
    lineHeight: 20,
    letterSpacing: 0.5,
    textAlign: "center",
    color: palette.textPrimary,
  },
}));
