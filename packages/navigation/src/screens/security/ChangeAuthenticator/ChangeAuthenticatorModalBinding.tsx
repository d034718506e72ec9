import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ButtonColor, ButtonVariant } from "ui";
import { ShieldsDarkSvg, ShieldsSvg } from "ui/images";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { TwoButtonPrompt } from "../prompts";

/** Asks whether to switch to another provider of one-time codes. The user has to disable the current provider first. */
export const ChangeAuthenticatorModalBinding = observer(function ChangeAuthenticatorModalBinding(
  screen: ScreenProps<"ChangeAuthenticator">,
) {
  const { appearance, layoutHelperState, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { isLarge } = layoutHelperState;
  return (
    <TwoButtonPrompt
      picture={appearance.isDark ? <ShieldsDarkSvg /> : <ShieldsSvg />}
      title={strings["2FA.changeMethod.modalConfirm.title"]}
      text={strings["2FA.changeMethod.modalConfirm.descDisable"]}
      action={{
        testID: isLarge ? "disable_channel" : "change_channel",
        variant: ButtonVariant.DangerFill,
        title: strings["2FA.changeMethod.modalConfirm.disable2FA.button"],
        onPress: () =>
          appNavigation.replace("PromptOtpToDisableTwoFa", {
            providerKind: twoFaSettingsState.currentTwoFaProvider,
            // Afterwards, continue with the setup of the new provider, but only on the phone. In wide windows, the user
            // returns to the list of providers and can choose the new one there.
            redirectToEnableKind: isLarge ? undefined : screen.route.params?.provider,
          }),
      }}
      otherAction={{
        testID: "2fa_settings_back",
        variant: ButtonVariant.PrimaryLight,
        color: ButtonColor.Secondary,
        title: strings["2FA.changeMethod.modalConfirm.buttonNo"],
        onPress: appNavigation.back,
      }}
      onClose={appNavigation.back}
    />
  );
});
