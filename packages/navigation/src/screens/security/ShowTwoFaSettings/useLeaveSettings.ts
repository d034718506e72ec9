import { useRoot } from "core";
import { useAppNavigation } from "../../../appNavigation";

/** Leads back from the settings, not without a question where changes are not saved. */
export function useLeaveSettings(): () => void {
  const { twoFaSettingsState } = useRoot();
  const way = useAppNavigation();
  return () => (twoFaSettingsState.isEdited ? way.open("TwoFaSettingsConfirmation") : way.back());
}
