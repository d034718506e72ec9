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
      // This also works in the wide layout, where the navigator of the pages passes the action on to its parent.
      toMain={() => navigation.dispatch(StackActions.replace(ROOT))}
    />
  );
}
