import { useAccountState, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation } from "../../../appNavigation";
import { useMenuActions } from "../../../parts";
import { UserSettingsScreen } from "./UserSettingsScreen";

export const ListMenuCategoriesBinding = observer(function ListMenuCategoriesBinding() {
  const { account } = useAccountState();
  const strings = useStrings();
  const way = useAppNavigation();
  return (
    <UserSettingsScreen
      displayName={account?.name || strings.noNickname}
      onClosePress={way.back}
      {...useMenuActions()}
      goToStyle={() => way.open("PromptThemeSelect")}
      onLanguagePress={() => way.open("PromptLanguage")}
      onLogoutPress={() => way.open("PromptSignOut")}
    />
  );
});
