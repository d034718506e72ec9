import { CommonActions } from "@react-navigation/native";
import { ROOT } from "core";
import { closeScreen } from "../../way";

/** Closes what lies over the profile. On the phone a link may have opened it alone: the profile comes in its place. */
export function closeToProfile(screen: Parameters<typeof closeScreen>[0], isWide: boolean): void {
  const { navigation } = screen;
  if (isWide || navigation.getState().routes.length > 1) {
    closeScreen(screen);
  } else {
    navigation.dispatch(CommonActions.reset({ index: 1, routes: [{ name: ROOT }, { name: "ShowProfile" }] }));
  }
}
