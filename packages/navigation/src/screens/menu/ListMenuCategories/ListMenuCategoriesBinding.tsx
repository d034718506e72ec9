import { useAccountState, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useGoToSupport } from "ui";
import { useWay } from "../../../way";
import { UserSettingsScreen } from "./UserSettingsScreen";

export const ListMenuCategoriesBinding = observer(function ListMenuCategoriesBinding() {
  const { account } = useAccountState();
  const strings = useStrings();
  const way = useWay();
  return (
    <UserSettingsScreen
      displayName={account?.name || strings.noNickname}
      onClosePress={way.back}
      onProfilePress={() => way.open("ShowProfile")}
      onSecurityPress={() => way.open("ListSecuritySettings")}
      onLimitsPress={() => way.open("ListLimits")}
      onNotificationPress={() => way.open("ListNotificationSettings")}
      onHelpPress={useGoToSupport()}
      onAffiliatePress={() => way.open("PromptAffiliateProgram")}
      onRatePress={() => way.open("PromptRate")}
      goToStyle={() => way.open("PromptThemeSelect")}
      onLanguagePress={() => way.open("PromptLanguage")}
      onLogoutPress={() => way.open("PromptSignOut")}
    />
  );
});
