/*
 * Offers the store pages of an authenticator for the phone and for the browser, and a way on for
 * users who already have one. The buttons are described as data and drawn by a single loop, so
 * that they share their look.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Button, ButtonColor, type ButtonProps, ButtonVariant, getAuthenticatorStoreLinks } from "ui";
import { BodyTag, CardHeader, InfoTextTag } from "ui/cards";
import { PcSvg, PhoneSvg } from "ui/icons";

/** Shows where to get an authenticator. */
export const TwoFaCardAuthenticatorView = observer(function TwoFaCardAuthenticatorView({
  onBack,
}: {
  /**
   * Called by the header's back arrow and by the button for an app that is already installed; the
   * caller can't tell the two apart.
   */
  onBack: () => void;
}) {
  const { location, userPreferenceState } = useRoot();
  const strings = useStrings();
  const { extensionLink, googleMobLink } = getAuthenticatorStoreLinks(userPreferenceState.languageCode);
  // The loop spreads an entry after the shared `variant` and `color`, so an entry could override
  // them. `testID` is also the React key and must stay unique.
  const buttons: ButtonProps[] = [
    {
      testID: "mobile_app_btn",
      Icon: PhoneSvg,
      title: strings["2FA.authenticatorInstall.mobileButton"],
      onPress: () => void location.open(googleMobLink),
    },
    {
      testID: "extensions_btn",
      Icon: PcSvg,
      title: strings["secureTwoFactorAuthScreen.button.extension"],
      onPress: () => void location.open(extensionLink),
    },
    {
      testID: "already_installed_btn",
      title: strings["secureTwoFactorAuthScreen.alreadyInstalled"],
      style: { marginTop: "auto" },
      onPress: onBack,
    },
  ];
  return (
    <>
      <CardHeader title={strings["secureTwoFactorAuthScreen.install"]} onBack={onBack} />
      <BodyTag style={{ gap: 15 }}>
        <InfoTextTag>{strings["2FA.authenticatorInstall.desc"]}</InfoTextTag>
        {buttons.map((button) => (
          <Button
            key={button.testID}
            variant={ButtonVariant.PrimaryLight}
            color={ButtonColor.Secondary}
            {...button}
          />
        ))}
      </BodyTag>
    </>
  );
});
