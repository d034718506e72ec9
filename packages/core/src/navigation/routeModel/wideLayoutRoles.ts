import { definitions, type RouteKind } from "./Route";
import type { WideLayoutRole } from "./RouteDefinition";

type KindTest = (kind: RouteKind) => boolean;

function hasRole(...roles: WideLayoutRole[]): KindTest {
  return (kind) => roles.some((role) => role === definitions.get(kind)?.wide);
}

export const isModal = hasRole("modal");
export const isSettingsHeader = hasRole("settingsHeader");
export const isMainHeader = hasRole("settingsHeader", "menuHeader");
export const isProfileDetails = hasRole("profileDetails");
export const isProfileVerification = hasRole("profileVerification");
export const isProfileBaseCurrency = hasRole("profileBaseCurrency");
export const isProfileCard = hasRole("profileDetails", "profileVerification", "profileBaseCurrency");
export const isSecuritySettingsTwoFa = hasRole("securityTwoFa");
export const isSecuritySettingsPin = hasRole("securityPin");
export const isSecuritySettingsSessions = hasRole("securitySessions");
export const isSecuritySettingsCard = hasRole("securityTwoFa", "securityPin", "securitySessions");
export const isLimits = hasRole("limit");

/**
 * Whether the wide layout has no separate page for the route. The route is then shown as part of the previous page, or
 * not at all.
 */
export const isPartOfPreviousPage: KindTest = (kind) =>
  definitions.get(kind)?.wide !== undefined && !isModal(kind);
