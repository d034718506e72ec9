import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ButtonColor, ButtonVariant } from "ui";
import { ShieldsDarkSvg, ShieldsSvg } from "ui/images";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { TwoButtonPrompt } from "../prompts";

/** Asks whether another provider of one-time codes should replace the current one, which has to be disabled first. */
export const ChangeAuthenticatorModalBinding = observer(function ChangeAuthenticatorModalBinding(
  screen: ScreenProps<"ChangeAuthenticator">,
) {
  const { appearance, layoutHelperState, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const way = useAppNavigation();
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
          way.replace("PromptOtpToDisableTwoFa", {
            providerKind: twoFaSettingsState.currentTwoFaProvider,
            // In wide windows, don't open the steps for the new provider, because the user can choose it in the
            // two-factor card.
            redirectToEnableKind: isLarge ? undefined : screen.route.params?.provider,
          }),
      }}
      otherAction={{
        testID: "2fa_settings_back",
        variant: ButtonVariant.PrimaryLight,
        color: ButtonColor.Secondary,
        title: strings["2FA.changeMethod.modalConfirm.buttonNo"],
        onPress: way.back,
      }}
      onClose={way.back}
    />
  );
});
