import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { ThemeSelectScreen } from "./ThemeSelectScreen";

export const PromptThemeBinding = observer(function PromptThemeBinding(
  screen: PhoneScreenProps<"PromptThemeSelect">,
) {
  const { appearance } = useRoot();
  return (
    <ThemeSelectScreen
      currentTheme={appearance.preferredThemeKind}
      onChangeTheme={(kind) => void appearance.setThemeMode(kind)}
      onClose={() => closeScreen(screen, "ListMenuCategories")}
    />
  );
});
