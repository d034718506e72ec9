/*
 * Offers two ways to an authenticator app: a QR code to scan with another device, and a button for
 * each store that opens its link on this one. The code holds the address of a page on the wallet's
 * site, not a store link.
 */
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Button, ButtonColor, ButtonVariant, getAuthenticatorStoreLinks } from "ui";
import { AppStoreSvg, GooglePlaySvg } from "ui/images";
import { useAppNavigation } from "../../../appNavigation";
import { Prompt, PromptButtons, PromptText } from "../prompts";
import { QrCodeCard } from "../QrCodeCard";

/** Shows a QR code with which the user can get an authenticator app on another device. */
export const PromptGetAuthAppBinding = observer(function PromptGetAuthAppBinding() {
  const { configuration, location, userPreferenceState } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // The store links depend on the user's language, whereas the address in the QR code doesn't.
  const { googleMobLink, iosMobLink } = getAuthenticatorStoreLinks(userPreferenceState.languageCode);
  // In the list of stores, `link` is split off first, so that only `title` and `Icon` are spread
  // into the button. The title is also the React key, so it has to be unique.
  return (
    <Prompt label={strings["2FA.authenticatorDownloadMobile.desc"]} onClose={appNavigation.back}>
      <Middle>
        <QrCodeCard text={`${configuration.values.tovrinWalletSiteUrl}/google-authenticator.html`} />
        <PromptText>{strings["2FA.authenticatorDownloadMobile.desc"]}</PromptText>
      </Middle>
      <PromptButtons>
        {[
          { title: "App store", Icon: AppStoreSvg, link: iosMobLink },
          { title: "Google Play", Icon: GooglePlaySvg, link: googleMobLink },
        ].map(({ link, ...store }) => (
          <Button
            key={store.title}
            {...store}
            variant={ButtonVariant.PrimaryLight}
            color={ButtonColor.Secondary}
            style={{ flex: 1 }}
            onPress={() => void location.open(link)}
          />
        ))}
      </PromptButtons>
    </Prompt>
  );
});

/**
 * Keeps the QR code and the text together, centred and 20 apart, separately from the buttons.
 */
const Middle = variance(View)(() => ({ root: { gap: 20, alignItems: "center" } }));
