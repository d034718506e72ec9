/*
 * Connects the theme sheet to `appearance`: the preferred theme goes in, and a choice is applied
 * at once, without waiting for the result. Navigation goes back only when the sheet reports that
 * it has closed.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation } from "../../../appNavigation";
import { ThemeSelectScreen } from "./ThemeSelectScreen";

export const PromptThemeBinding = observer(function PromptThemeBinding() {
  const { appearance } = useRoot();
  const appNavigation = useAppNavigation();
  return (
    <ThemeSelectScreen
      currentTheme={appearance.preferredThemeKind}
      onChangeTheme={(kind) => void appearance.setThemeMode(kind)}
      onClose={appNavigation.back}
    />
  );
});
