import { RouteKind, type ScreenName, useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { ScreenProps } from "../../way";
import { HeaderModals, useIsHeaderModalsFocused, useScreenHeaderWideProps } from "../header";
import { SettingsHeader } from "./SettingsHeader";
import { SettingsLayout } from "./SettingsLayout";

interface Props extends ScreenProps<ScreenName> {
  /** No sign-in is due. */
  isReady: boolean;
  children: ReactNode;
}

export const SettingsLayoutContainer = observer(function SettingsLayoutContainer({
  route,
  isReady,
  children,
}: Props) {
  const header = useScreenHeaderWideProps({ route, isSettings: true });
  const { authHelper } = useRoot();
  const { isLanguageModalFocused, isThemeModalFocused, areNotificationsVisible } = useIsHeaderModalsFocused(
    isReady ? header.focusedMenu : undefined,
  );
  const { toggleMenu } = header;
  return (
    <SettingsLayout
      {...header}
      Header={isReady && <SettingsHeader {...header} />}
      Modals={isReady && <HeaderModals hideProfileMenu {...header} />}
      page={route.name}
      isCovered={isLanguageModalFocused || isThemeModalFocused || areNotificationsVisible}
      isLanguageMenuVisible={isLanguageModalFocused}
      isThemeMenuVisible={isThemeModalFocused}
      onLanguageMenuPress={() => toggleMenu(RouteKind.PROMPT_LANGUAGE_ROUTE)}
      onThemeMenuPress={() => toggleMenu(RouteKind.PROMPT_THEME_ROUTE)}
      onMenuClose={toggleMenu}
      onSignOut={() => void authHelper.signOut({ reason: "PromptSignOutBinding" })}
    >
      {children}
    </SettingsLayout>
  );
});
