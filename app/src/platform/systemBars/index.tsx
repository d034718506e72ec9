import { useRoot } from "core";
import { NavigationBar } from "expo-navigation-bar";
import { StatusBar } from "expo-status-bar";
import { observer } from "mobx-react-lite";

/** Shows light icons in the system bars if the theme is dark, and dark icons if it is light. */
export const SystemBars = observer(function SystemBars() {
  const style = useRoot().appearance.isDark ? "light" : "dark";
  return (
    <>
      <StatusBar style={style} />
      <NavigationBar style={style} />
    </>
  );
});
