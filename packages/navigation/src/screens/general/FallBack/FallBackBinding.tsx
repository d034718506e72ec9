import { StackActions } from "@react-navigation/native";
import { ROOT, useRoot } from "core";
import type { ScreenProps } from "../../../appNavigation";
import { NotFoundScreen } from "./NotFoundScreen";

/** Replaces any screen that the app can't show, for example because its wallet doesn't exist. Used in both layouts. */
export function FallBackBinding({ navigation }: Pick<ScreenProps<"FallBack">, "navigation">) {
  const { deviceInfo } = useRoot();
  return (
    <NotFoundScreen
      version={deviceInfo.getAppVersionWithBuildNumber()}
      // If this screen is a page of the wide layout, the action is passed on to the parent stack.
      toMain={() => navigation.dispatch(StackActions.replace(ROOT))}
    />
  );
}
