/*
 * Shows the settings menus and records which entries were pressed, so that the wiring of each
 * callback can be checked on the page. Both user menus get the same set of actions, and each
 * action appends its own name to one list, which the first sample's title displays. The language
 * list is different: it reads and writes the language in the app's real preference state.
 */
import type { Language } from "api";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import {
  LanguageSettingsList,
  LgUserSettingsList,
  SettingsCopy,
  SettingsGroupTitle,
  UserSettingsList,
} from "ui";
import { HelpSvg } from "ui/icons";
import { Sample } from "../Sample";
import { Screen } from "../Screen";

/**
 * The observer wrapper redraws the menus when the observable language code changes, so the active
 * item follows a press in the language list.
 */
export const Menus = observer(function Menus() {
  const { userPreferenceState } = useRoot();
  // Holds the presses from all samples in order. After a press on the profile and then on help,
  // the title ends in "profile,help".
  const [pressed, setPressed] = useState<string[]>([]);
  // Takes the entry first and returns the handler, so `note("help")` can be passed as a prop
  // without running. That is also why the SettingsCopy handler, which learns its text only on a
  // press, needs the second pair of parentheses. The updater form appends to the latest list, so
  // two presses before a redraw are both kept.
  const note = (entry: string) => () => setPressed((latest) => [...latest, entry]);
  // The `onLanguagePress` here only records the press on the menu entry. The one that
  // LanguageSettingsList gets further down changes the language.
  const actions = {
    onProfilePress: note("profile"),
    onSecurityPress: note("security"),
    onLimitsPress: note("limits"),
    onNotificationPress: note("notifications"),
    onHelpPress: note("help"),
    onAffiliatePress: note("affiliate"),
    onRatePress: note("rate"),
    goToStyle: note("style"),
    onLanguagePress: note("language"),
    onLogoutPress: note("logout"),
  };
  return (
    <>
      <Sample title={`UserSettingsList, pressed: ${pressed.join()}`}>
        <Screen height={680}>
          <UserSettingsList {...actions} />
        </Screen>
      </Sample>
      <Sample title="LgUserSettingsList">
        <View style={{ maxWidth: 340 }}>
          <Screen height={680}>
            <LgUserSettingsList {...actions} />
          </Screen>
        </View>
      </Sample>
      <Sample title="LanguageSettingsList">
        <Screen height={500}>
          <LanguageSettingsList
            activeItem={userPreferenceState.languageCode}
            onLanguagePress={(code: Language) => userPreferenceState.setLanguageCode(code)}
          />
        </Screen>
      </Sample>
      <Sample title="SettingsGroupTitle, SettingsCopy">
        <SettingsGroupTitle
          title="Two-factor authentication"
          first
          Icon={<HelpSvg />}
          onIconPress={note("info")}
        />
        <View style={{ flexDirection: "row" }}>
          <SettingsCopy text="1234567" onPress={(text) => note(text)()} />
          <SettingsCopy text="Larger" large style={{ marginLeft: 10 }} />
        </View>
      </Sample>
    </>
  );
});
