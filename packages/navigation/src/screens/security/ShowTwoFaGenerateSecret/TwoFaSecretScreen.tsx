/*
 * Presents one setup key in two forms and leads on to the prompt that checks the first code.
 * `useSetupKey` supplies the key, its error and the actions on it, while this component only keeps
 * which form is visible. Whatever needs the key is hidden or disabled until `getSecret` returns
 * one. The kind of provider and the width of the window decide which further buttons appear.
 */
import { TwoFaProviderKind } from "api";
import { TouchableOpacity, variance } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Text, View } from "react-native";
import {
  BlockTitle,
  Button,
  ButtonColor,
  type ButtonProps,
  ButtonVariant,
  SettingsBlock,
  SettingsPage,
  useIsDimensions,
} from "ui";
import { DownloadSvg, KeySvg, QrSvg } from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";
import { SetupKeyBox, useSetupKey } from "../LinkAuthenticator";
import { QrCodeCard } from "../QrCodeCard";

interface Props {
  /**
   * Passed on unchanged with the secret to the prompt for the first code, so that both describe
   * the same setup.
   */
  providerKind: TwoFaProviderKind;
  /** Opens a list of authenticators. Omit it on the phone, which opens its app store instead. */
  goToAuth?: () => void;
}

/**
 * The longest word of the title fits into this width in every language. If the link next to the title leaves less
 * space, the link moves below the title.
 */
const MIN_TITLE_WIDTH = 170;

/** Shows the setup key as text or as a QR code, and a button that opens the prompt for the first code. */
export const TwoFaSecretScreen = observer(function TwoFaSecretScreen({ providerKind, goToAuth }: Props) {
  const { location } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const isWide = useIsDimensions("lg");
  // Starts with the text. Switching changes only the presentation, because both forms come from
  // the same `key`.
  const [isQrShown, setIsQrShown] = useState(false);
  const key = useSetupKey();
  const secret = key.getSecret();
  // Shown independently of `secret`, so a message can appear with or without a key on the screen.
  const error = key.getError();

  // This kind doesn't depend on an installed authenticator: the button never offers an
  // installation, and opening only waits for the key.
  const isApple = providerKind === TwoFaProviderKind.Akm;
  // `getHasAuthenticator` has three results. `false` offers the installation, `undefined` shows
  // the button for opening but disables it, and `true` enables that button once there is a key.
  // The comparison with `false` matters, because a plain negation would offer the installation
  // while the answer is still unknown.
  const canInstall = !isApple && key.getHasAuthenticator() === false;
  const app: ButtonProps = canInstall
    ? {
        title: strings["secureTwoFactorAuthScreen.install"],
        Icon: DownloadSvg,
        // Unlike opening, installing doesn't need the key, so this button has no `disabled`
        // condition.
        onPress: () => void key.onInstallAuthenticator(),
      }
    : {
        title: strings["secureTwoFactorAuthScreen.open"],
        disabled: !secret || (!isApple && key.getHasAuthenticator() === undefined),
        onPress: () => void key.onOpenAuthenticator(),
      };
  // In wide windows, the button for the app is left out unless the kind is `Akm`. The titles also
  // serve as React keys below, so two buttons must not have the same title.
  const buttons: ButtonProps[] = [
    {
      title:
        strings[isQrShown ? "secureTwoFactorAuthScreen.buttonKey" : "secureTwoFactorAuthScreen.buttonQRcode"],
      Icon: isQrShown ? KeySvg : QrSvg,
      disabled: !secret,
      // The title and icon name the form that the next press will show, not the visible one.
      onPress: () => setIsQrShown(!isQrShown),
    },
    ...(isApple || !isWide ? [app] : []),
  ];
  // The general warning is left out only while a wide window shows the QR code. The button for the
  // list of authenticators needs `goToAuth` and a kind other than `Akm`.
  return (
    <SettingsPage>
      <SettingsBlock>
        <Row style={{ flexWrap: "wrap" }}>
          <BlockTitle style={{ flex: 1, minWidth: MIN_TITLE_WIDTH }}>
            {strings["secureTwoFactorAuthScreen.activateTwoFactorAuth.title"]}
          </BlockTitle>
          <TouchableOpacity
            accessibilityRole="link"
            hitSlop={20}
            onPress={() => void location.open(urlLinks.whatIs2FaAuthentication)}
          >
            <Help>{strings["2fa.tooltip"]}</Help>
          </TouchableOpacity>
        </Row>
        <Label>{strings["secureTwoFactorAuthScreen.label"]}</Label>
        {secret && !isQrShown && <SetupKeyBox secret={secret} onPress={() => void key.onCopySecret()} />}
        {secret && isQrShown && <QrCodeCard text={key.getOtpAuthUri()} />}
        <Row>
          {buttons.map((button) => (
            <Button
              key={button.title}
              variant={ButtonVariant.PrimaryLight}
              color={ButtonColor.Secondary}
              style={{ flex: 1, paddingHorizontal: 5 }}
              {...button}
            />
          ))}
        </Row>
        {!(isWide && isQrShown) && <Warning>{strings["secureTwoFactorAuthScreen.warningText"]}</Warning>}
        {error !== undefined && <Warning>{error}</Warning>}
      </SettingsBlock>
      <Button
        testID="2fa-enable"
        variant={ButtonVariant.Primary}
        title={strings["secureTwoFactorAuthScreen.enableButton"]}
        disabled={!secret}
        onPress={() => appNavigation.open("PromptOtpToEnableTwoFa", { providerKind, secret })}
      />
      {goToAuth && !isApple && (
        <Button
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          title={strings["secureTwoFactorAuthScreen.shortInstallBtn"]}
          onPress={goToAuth}
        />
      )}
    </SettingsPage>
  );
});

/**
 * Used for the title line, which adds wrapping, and for the buttons, which share the width equally
 * through `flex: 1`.
 */
const Row = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 10 } }));

const Help = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 14, lineHeight: 20, color: palette.info },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 14, lineHeight: 20, color: palette.textAdditional1 },
}));

/**
 * Used for both the general warning and the error from `key`, which can appear together.
 */
const Warning = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 20, color: palette.error },
}));
