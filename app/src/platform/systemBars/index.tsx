import { useRoot } from "core";
import { NavigationBar } from "expo-navigation-bar";
import { StatusBar } from "expo-status-bar";
import { observer } from "mobx-react-lite";

/** Light signs on the dark theme, dark ones on the light. */
export const SystemBars = observer(function SystemBars() {
  const style = useRoot().appearance.isDark ? "light" : "dark";
  return (
    <>
      <StatusBar style={style} />
      <NavigationBar style={style} />
    </>
  );
});
