import { useRoot } from "core";
import { useAppNavigation } from "../../../appNavigation";

/** Returns a function that leaves the settings. If there are unsaved changes, it asks the user first. */
export function useLeaveTwoFaSettings(): () => void {
  const { twoFaSettingsState } = useRoot();
  const appNavigation = useAppNavigation();
  return () =>
    twoFaSettingsState.isEdited ? appNavigation.open("TwoFaSettingsConfirmation") : appNavigation.back();
}
