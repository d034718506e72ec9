/*
 * Offers to save or to leave when the two-factor settings have been edited. Saving hands the
 * changes to the one-time code screen as route parameters; leaving goes back to the list of
 * security settings without touching the state. Closing the prompt means leaving in large windows,
 * but on the phone it only returns to the settings.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ButtonColor, ButtonVariant } from "ui";
import { GearCheckedDarkSvg, GearCheckedLightSvg } from "ui/images";
import { useAppNavigation } from "../../../appNavigation";
import { TwoButtonPrompt } from "../prompts";

/**
 * Asks users who leave the two-factor settings whether to save their changes. If they don't, the changes are still
 * there when they come back.
 */
export const PromptSettingsConfirmationBinding = observer(function PromptSettingsConfirmationBinding() {
  const { appearance, layoutHelperState, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { isLarge } = layoutHelperState;
  const leave = () => appNavigation.backTo("ListSecuritySettings");
  return (
    <TwoButtonPrompt
      picture={appearance.isDark ? <GearCheckedLightSvg /> : <GearCheckedDarkSvg />}
      title={strings["2FA.settings.modalConfirm.title"]}
      text={strings["2FA.settings.modalConfirm.desc"]}
      action={{
        testID: isLarge ? "2fa_confirm_settings_submit" : "approve-remove-cancel",
        variant: ButtonVariant.Primary,
        title: strings["2FA.settings.modalConfirm.buttonYes"],
        // The two lists are read at the moment of the press, not when the prompt renders. The code
        // screen replaces this prompt, so going back from there does not bring the question up
        // again.
        onPress: () =>
          appNavigation.replace("PromptOtpToChangeTwoFaSettings", {
            included: twoFaSettingsState.getIncluded(),
            excluded: twoFaSettingsState.getExcluded(),
          }),
      }}
      otherAction={{
        testID: isLarge ? "2fa_confirm_settings_cancel" : "approve-remove-btn",
        variant: ButtonVariant.PrimaryLight,
        color: ButtonColor.Secondary,
        title: strings["2FA.settings.modalConfirm.buttonNo"],
        onPress: leave,
      }}
      onClose={isLarge ? leave : appNavigation.back}
    />
  );
});
