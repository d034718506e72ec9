import { StackActions } from "@react-navigation/native";
import { ROOT, useRoot } from "core";
import type { ScreenProps } from "../../../appNavigation";
import { NotFoundScreen } from "./NotFoundScreen";

/** Replaces a screen that the app can't show, for example because its wallet doesn't exist. Used in both layouts. */
export function FallBackBinding({ navigation }: Pick<ScreenProps<"FallBack">, "navigation">) {
  const { deviceInfo } = useRoot();
  return (
    <NotFoundScreen
      version={deviceInfo.getAppVersionWithBuildNumber()}
      // In the wide layout, the navigator of the pages doesn't support `replace`, so its parent handles the action.
      toMain={() => navigation.dispatch(StackActions.replace(ROOT))}
    />
  );
}
