/*
 * Shows the list of languages with the current one marked, and closes as soon as the user presses
 * one.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LanguageSettingsList, SafeAreaInset } from "ui";
import { useAppNavigation } from "../../../appNavigation";

export const PromptLanguageBinding = observer(function PromptLanguageBinding() {
  const { userPreferenceState } = useRoot();
  const appNavigation = useAppNavigation();
  return (
    <LanguageSettingsList
      activeItem={userPreferenceState.languageCode}
      insets={SafeAreaInset.BOTTOM}
      onLanguagePress={(code) => {
        // Nothing waits for the change here, so the screen closes without knowing whether it has
        // taken effect.
        userPreferenceState.setLanguageCode(code);
        appNavigation.back();
      }}
    />
  );
});
