import { RouteKind, useAccountState, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { LgUserSettingsList } from "ui";
import { LanguageChoice, ThemeChoice } from "./choices";
import { HeaderDropdown, HeaderDropdownBack, HeaderDropdownTop } from "./HeaderDropdown";
import { useIsHeaderModalsFocused } from "./useIsHeaderModalsFocused";
import type { HeaderProps } from "./useScreenHeaderWideProps";

/** The menu under the header, or the choice of theme or language that was opened from it. */
export const HeaderProfileMenu = observer(function HeaderProfileMenu({
  focusedMenu,
  toggleMenu,
  onProfileSettings,
  onSecurityPress,
  onLimitsPress,
  onNotificationSettings,
  onHelpPress,
  onAffiliatePress,
  onRatePress,
  onLogoutPress,
}: HeaderProps) {
  const strings = useStrings();
  const { account } = useAccountState();
  const { isThemeModalFocused, isLanguageModalFocused } = useIsHeaderModalsFocused(focusedMenu);
  const toggleThemeMenu = () => toggleMenu(RouteKind.PROMPT_THEME_ROUTE);
  const toggleLanguageMenu = () => toggleMenu(RouteKind.PROMPT_LANGUAGE_ROUTE);

  if (isThemeModalFocused) {
    return (
      <HeaderDropdown>
        <HeaderDropdownBack title={strings["themeSelect.title"]} onPress={toggleThemeMenu} />
        <ThemeChoice onChosen={toggleThemeMenu} />
      </HeaderDropdown>
    );
  }
  if (isLanguageModalFocused) {
    return (
      <HeaderDropdown>
        <HeaderDropdownBack title={strings["screenTitle.languageSettings"]} onPress={toggleLanguageMenu} />
        <LanguageChoice onChosen={toggleLanguageMenu} />
      </HeaderDropdown>
    );
  }
  return (
    <HeaderDropdown>
      <HeaderDropdownTop text={account?.name || strings.noNickname} onPress={onProfileSettings} />
      <LgUserSettingsList
        onProfilePress={onProfileSettings}
        onSecurityPress={onSecurityPress}
        onLimitsPress={onLimitsPress}
        onNotificationPress={onNotificationSettings}
        onHelpPress={onHelpPress}
        onAffiliatePress={onAffiliatePress}
        onRatePress={onRatePress}
        goToStyle={toggleThemeMenu}
        onLanguagePress={toggleLanguageMenu}
        onLogoutPress={onLogoutPress}
      />
    </HeaderDropdown>
  );
});
