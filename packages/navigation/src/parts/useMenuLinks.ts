/*
 * Pairs the menu's entries with handlers that open screens by name, except help, whose handler
 * `useGoToSupport` supplies. The object and its arrow functions are new on every call, so their
 * identity isn't stable.
 */
import { useGoToSupport } from "ui";
import { useAppNavigation } from "../appNavigation";

/** Where the entries of the user's menu lead, in either layout. */
export function useMenuLinks() {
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
