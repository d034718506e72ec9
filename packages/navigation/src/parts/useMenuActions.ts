/*
 * Gives the menu its press handlers: help takes the one from `useGoToSupport`, while the others
 * open a screen by name. Because it calls hooks itself, it must run during render, and
 * unconditionally.
 */
import { useGoToSupport } from "ui";
import { useAppNavigation } from "../appNavigation";

/** The actions of the user's menu, for both layouts. */
export function useMenuActions() {
  const appNavigation = useAppNavigation();
  return {
    onProfilePress: () => appNavigation.open("ShowProfile"),
    onSecurityPress: () => appNavigation.open("ListSecuritySettings"),
    onLimitsPress: () => appNavigation.open("ListLimits"),
    onNotificationPress: () => appNavigation.open("ListNotificationSettings"),
    onHelpPress: useGoToSupport(),
    onAffiliatePress: () => appNavigation.open("PromptAffiliateProgram"),
    onRatePress: () => appNavigation.open("PromptRate"),
  };
}
