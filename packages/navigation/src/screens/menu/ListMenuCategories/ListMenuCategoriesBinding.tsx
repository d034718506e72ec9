import { useAccountState, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useGoToSupport } from "ui";
import { closeScreen, type PhoneScreenProps, useOpen } from "../../../way";
import { UserSettingsScreen } from "./UserSettingsScreen";

export const ListMenuCategoriesBinding = observer(function ListMenuCategoriesBinding(
  screen: PhoneScreenProps<"ListMenuCategories">,
) {
  const { account } = useAccountState();
  const strings = useStrings();
  const open = useOpen();
  return (
    <UserSettingsScreen
      displayName={account?.name || strings.noNickname}
      onClosePress={() => closeScreen(screen)}
      onProfilePress={open("ShowProfile")}
      onSecurityPress={open("ListSecuritySettings")}
      onLimitsPress={open("ListLimits")}
      onNotificationPress={open("ListNotificationSettings")}
      onHelpPress={useGoToSupport()}
      onAffiliatePress={open("PromptAffiliateProgram")}
      onRatePress={open("PromptRate")}
      goToStyle={open("PromptThemeSelect")}
      onLanguagePress={open("PromptLanguage")}
      onLogoutPress={open("PromptSignOut")}
    />
  );
});
