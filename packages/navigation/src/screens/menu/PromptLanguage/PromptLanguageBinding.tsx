import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LanguageSettingsList, SafeAreaInset } from "ui";
import { closeScreen, type PhoneScreenProps } from "../../../way";

export const PromptLanguageBinding = observer(function PromptLanguageBinding(
  screen: PhoneScreenProps<"PromptLanguage">,
) {
  const { userPreferenceState } = useRoot();
  return (
    <LanguageSettingsList
      activeItem={userPreferenceState.languageCode}
      insets={SafeAreaInset.BOTTOM}
      onLanguagePress={(code) => {
        userPreferenceState.setLanguageCode(code);
        closeScreen(screen, "ListMenuCategories");
      }}
    />
  );
});
