import { useGoToSupport } from "ui";
import { useAppNavigation } from "../appNavigation";

/** The actions of the user's menu, for both layouts. */
export function useMenuActions() {
  const way = useAppNavigation();
  return {
    onProfilePress: () => way.open("ShowProfile"),
    onSecurityPress: () => way.open("ListSecuritySettings"),
    onLimitsPress: () => way.open("ListLimits"),
    onNotificationPress: () => way.open("ListNotificationSettings"),
    onHelpPress: useGoToSupport(),
    onAffiliatePress: () => way.open("PromptAffiliateProgram"),
    onRatePress: () => way.open("PromptRate"),
  };
}
