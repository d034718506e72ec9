/*
 * Shows a prompt with a help link and one row for each available provider, and closes it when the
 * account turns out to have two-factor authentication. The rows come from the shared PROVIDERS
 * list, narrowed to the kinds that the settings state reported when the prompt was first rendered.
 * A press on a row opens the linking screen for that provider.
 */
import { variance } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { Button, ButtonColor, ButtonIconPosition, ButtonVariant } from "ui";
import Picture from "ui/assets/two_fa_welcome.svg";
import { OpenLinkSVG } from "ui/icons";
import { useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { SettingsRows } from "../../../parts";
import { Prompt, PromptText, PromptTitle, PromptWords } from "../prompts";
import { PROVIDERS } from "../providers";

/** Stops users who want to send money without two-factor authentication, and lets them set it up. */
export const TwoFaRequiredBinding = observer(function TwoFaRequiredBinding() {
  const { accountStore, location, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // The strict comparison keeps the prompt open while the account is missing. It is left only when
  // two-factor authentication is known to be on, whether before the prompt opened or through one
  // of its rows.
  useLeaveScreenWhen(accountStore.account?.tfa === true, appNavigation.back);
  // Keep the same rows while the prompt is open, because they must not move when the user is about to press one.
  const [availableProviders] = useState(() => twoFaSettingsState.getAvailableProviders());
  return (
    <Prompt onClose={appNavigation.back}>
      <PromptWords>
        <Picture />
        <PromptTitle>{strings["2fa.requiredModal.title"]}</PromptTitle>
        <PromptText>{strings["2fa.requiredModal.desc"]}</PromptText>
        <Button
          testID="2fa-enable"
          variant={ButtonVariant.Text}
          color={ButtonColor.Secondary}
          Icon={OpenLinkSVG}
          iconPosition={ButtonIconPosition.Right}
          title={strings["2fa.requiredModal.moreFAQ"]}
          onPress={() => void location.open(urlLinks.whatIs2FaAuthentication)}
        />
      </PromptWords>
      <Rows>
        <SettingsRows
          framed
          rows={PROVIDERS.filter(({ kind }) => availableProviders.includes(kind)).map(({ kind, ...row }) => ({
            ...row,
            // Unlike the provider list in the settings, this goes straight to linking without the
            // introduction, since this prompt already explains the matter and links to the help
            // page.
            onPress: () => appNavigation.open("LinkAuthenticator", { providerKind: kind }),
          }))}
        />
      </Rows>
    </Prompt>
  );
});

const Rows = variance(View)(() => ({ root: { marginTop: 20 } }));
