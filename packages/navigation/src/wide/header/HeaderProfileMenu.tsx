/*
 * Shows one of three contents in the header's dropdown: the theme list, the language list, or the
 * menu itself. It keeps no state of its own: `focusedMenu` selects the content, and each step
 * between them goes through `toggleMenu`.
 */
import { RouteKind, useAccountState, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { LgUserSettingsList } from "ui";
import { useMenuActions } from "../../parts";
import { HeaderDropdown, HeaderDropdownBack, HeaderDropdownTop } from "./HeaderDropdown";
import { LanguagePicker, ThemePicker } from "./themeAndLanguagePickers";
import { useIsHeaderModalsFocused } from "./useIsHeaderModalsFocused";
import type { HeaderProps } from "./useScreenHeaderWideProps";

/** The menu below the header, or the theme or language list that the user has opened from it. */
export const HeaderProfileMenu = observer(function HeaderProfileMenu({
  focusedMenu,
  toggleMenu,
}: HeaderProps) {
  const { authHelper } = useRoot();
  const strings = useStrings();
  const { account } = useAccountState();
  const links = useMenuActions();
  const { isThemeModalFocused, isLanguageModalFocused } = useIsHeaderModalsFocused(focusedMenu);
  // One callback serves both directions. From the menu it opens the list. Called while the list is
  // open, by the back row or after a choice, it names the popup that is already showing, which
  // `toggleMenu` takes as a request to return to the menu.
  const toggleThemeMenu = () => toggleMenu(RouteKind.PROMPT_THEME_ROUTE);
  const toggleLanguageMenu = () => toggleMenu(RouteKind.PROMPT_LANGUAGE_ROUTE);

  if (isThemeModalFocused) {
    return (
      <HeaderDropdown>
        <HeaderDropdownBack title={strings["themeSelect.title"]} onPress={toggleThemeMenu} />
        <ThemePicker onChosen={toggleThemeMenu} />
      </HeaderDropdown>
    );
  }
  if (isLanguageModalFocused) {
    return (
      <HeaderDropdown>
        <HeaderDropdownBack title={strings["screenTitle.languageSettings"]} onPress={toggleLanguageMenu} />
        <LanguagePicker onChosen={toggleLanguageMenu} />
      </HeaderDropdown>
    );
  }
  // The nickname text replaces an empty name as well as a missing one, because of `||`.
  return (
    <HeaderDropdown>
      <HeaderDropdownTop text={account?.name || strings.noNickname} onPress={links.onProfilePress} />
      <LgUserSettingsList
        {...links}
        goToStyle={toggleThemeMenu}
        onLanguagePress={toggleLanguageMenu}
        onLogoutPress={() => void authHelper.signOut({ reason: "useScreenHeaderWideProps" })}
      />
    </HeaderDropdown>
  );
});
