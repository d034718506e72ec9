import { StackActions } from "@react-navigation/native";
import { ROOT, useRoot } from "core";
import type { ScreenProps } from "../../../appNavigation";
import { NotFoundScreen } from "./NotFoundScreen";

/** Stands for every place that the app can't show, in either layout. */
export function FallBackBinding({ navigation }: Pick<ScreenProps<"FallBack">, "navigation">) {
  const { deviceInfo } = useRoot();
  return (
    <NotFoundScreen
      version={deviceInfo.getAppVersionWithBuildNumber()}
      // Reaches the stack from a page of the wide layout, too.
      toMain={() => navigation.dispatch(StackActions.replace(ROOT))}
    />
  );
}
