import { sized } from "common/views";
import type { TextKey } from "core";
import {
  AffiliateUserSVG,
  BellSvg,
  CircleHalfSvg,
  GlobeSvg,
  HelpSvg,
  type Icon,
  LimitsSvg,
  SecureSvg,
  SignOutSvg,
  StarSvg,
  UserSvg,
} from "../../icons";

/** The actions of the menu's entries. Each one is called when the user presses its entry. */
export interface MenuActions {
  onProfilePress: () => void;
  onSecurityPress: () => void;
  onLimitsPress: () => void;
  onNotificationPress: () => void;
  onHelpPress: () => void;
  onAffiliatePress: () => void;
  onRatePress: () => void;
  goToStyle: () => void;
  onLanguagePress: () => void;
  onLogoutPress: () => void;
}

interface MenuEntry {
  text: TextKey;
  Icon: Icon;
  testID: string;
  action: keyof MenuActions;
  /** Set this if the entry opens another menu. In the wide layout, only these entries have an arrow. */
  hasSubmenu?: boolean;
  isDanger?: boolean;
}

export const MENU_GROUPS: readonly (readonly MenuEntry[])[] = [
  [
    { text: "userSettings.profile", Icon: UserSvg, testID: "menu-profile", action: "onProfilePress" },
    { text: "userSettings.secure", Icon: SecureSvg, testID: "menu-secure", action: "onSecurityPress" },
    { text: "userSettings.limits", Icon: LimitsSvg, testID: "menu-limits", action: "onLimitsPress" },
    {
      text: "userSettings.notifications",
      Icon: BellSvg,
      testID: "menu-notifications",
      action: "onNotificationPress",
    },
    { text: "userSettings.help", Icon: HelpSvg, testID: "menu-help", action: "onHelpPress" },
    {
      text: "userSettings.affiliate",
      Icon: AffiliateUserSVG,
      testID: "menu-affiliate",
      action: "onAffiliatePress",
    },
    { text: "userSettings.rateUs", Icon: sized(StarSvg, 20), testID: "menu-rateUs", action: "onRatePress" },
  ],
  [
    {
      text: "userSettings.style",
      Icon: CircleHalfSvg,
      testID: "menu-theme",
      action: "goToStyle",
      hasSubmenu: true,
    },
    {
      text: "userSettings.language",
      Icon: GlobeSvg,
      testID: "menu-language",
      action: "onLanguagePress",
      hasSubmenu: true,
    },
    {
      text: "userSettings.logOut",
      Icon: SignOutSvg,
      testID: "menu-logout",
      action: "onLogoutPress",
      isDanger: true,
    },
  ],
];
