import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { LANGUAGES, LanguageSettingsList } from "ui";
import { ThemeSelect } from "../../parts";

interface Props {
  onChosen: () => void;
}

export const ThemePicker = observer(function ThemePicker({ onChosen }: Props) {
  const { appearance } = useRoot();
  return (
    <View style={{ padding: 15 }}>
      <ThemeSelect
        currentTheme={appearance.preferredThemeKind}
        onChangeTheme={(kind) => {
          void appearance.setThemeMode(kind);
          onChosen();
        }}
      />
    </View>
  );
});

// The list fills the height that it gets. Make it tall enough for all rows, and let it shrink if the window is too
// short.
const LIST_HEIGHT = Object.keys(LANGUAGES).length * 63 + 31;

export const LanguagePicker = observer(function LanguagePicker({ onChosen }: Props) {
  const { userPreferenceState } = useRoot();
  return (
    <View style={{ flexShrink: 1, height: LIST_HEIGHT }}>
      <LanguageSettingsList
        activeItem={userPreferenceState.languageCode}
        onLanguagePress={(code) => {
          userPreferenceState.setLanguageCode(code);
          onChosen();
        }}
      />
    </View>
  );
});
