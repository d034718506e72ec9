/*
 * Confirms a change to the two-factor settings that an earlier step has passed on in the route
 * parameters. `useTwoFaConfirmedChange` supplies the props of the code form, and calls `send` with
 * the proof.
 */
import { type RouteParams, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { TwoFaCardSetCode, useTwoFaConfirmedChange } from "../../../parts";

/**
 * Both lists may be missing. If they are, the component renders nothing and leaves.
 */
type Params = Partial<RouteParams<"PROMPT_OTP_TO_CHANGE_TWO_FA_SETTINGS_ROUTE">>;

/** Asks for a code, and saves which actions need a second factor. */
export const ChangeTwoFaSettings = observer(function ChangeTwoFaSettings({ included, excluded }: Params) {
  const { flashMessage, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const confirmation = useTwoFaConfirmedChange({
    method: "accounts.totp.settings.set",
    // Mind the order: `save` takes the excluded actions first. A missing list becomes an empty
    // one, so one list is enough.
    send: (proof) => twoFaSettingsState.save(proof, excluded ?? [], included ?? []),
    onDone() {
      appNavigation.backTo("ShowTwoFaSettings");
      flashMessage.showMessage({ title: "promptOtpToChange2FASettings.successMessage", variant: "success" });
    },
    leave: () => appNavigation.backTo("ListSecuritySettings"),
  });

  // Leave if there is no change to confirm.
  const isEmpty = !included && !excluded;
  // An empty array doesn't count as missing: with `included: []`, the code is still asked for.
  useLeaveScreenWhen(isEmpty, () => appNavigation.replace("ShowTwoFaSettings"));
  return isEmpty ? null : (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings["screenTitle.promptOtpToChange2FASettings"]}
      titleText={strings["promptOtpToChange2FASettings.title"]}
      onBack={appNavigation.back}
    />
  );
});
