import { useRoot } from "core";
import { NavigationBar } from "expo-navigation-bar";
import { StatusBar } from "expo-status-bar";
import { observer } from "mobx-react-lite";

/** Uses light icons in the dark theme, and dark icons in the light one. */
export const SystemBars = observer(function SystemBars() {
  const style = useRoot().appearance.isDark ? "light" : "dark";
  return (
    <>
      <StatusBar style={style} />
      <NavigationBar style={style} />
    </>
  );
});
