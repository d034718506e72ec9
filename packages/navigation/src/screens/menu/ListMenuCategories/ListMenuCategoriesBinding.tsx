/*
 * Connects the menu screen to the account, the strings and the navigation. The three prompts open
 * on top of the shared actions from `useMenuActions`.
 */
import { useAccountState, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation } from "../../../appNavigation";
import { useMenuActions } from "../../../parts";
import { UserSettingsScreen } from "./UserSettingsScreen";

export const ListMenuCategoriesBinding = observer(function ListMenuCategoriesBinding() {
  const { account } = useAccountState();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // `||` also replaces an empty name. The handlers after the spread win over actions of the same
  // name.
  return (
    <UserSettingsScreen
      displayName={account?.name || strings.noNickname}
      onClosePress={appNavigation.back}
      {...useMenuActions()}
      goToStyle={() => appNavigation.open("PromptThemeSelect")}
      onLanguagePress={() => appNavigation.open("PromptLanguage")}
      onLogoutPress={() => appNavigation.open("PromptSignOut")}
    />
  );
});
