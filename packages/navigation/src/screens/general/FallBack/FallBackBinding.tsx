import { ROOT, useRoot } from "core";
import type { PhoneScreenProps } from "../../../helpers";
import { NotFoundScreen } from "./NotFoundScreen";

/** Stands for every place that the app can't show. */
export function FallBackBinding({ navigation }: PhoneScreenProps<"FallBack">) {
  const { deviceInfo } = useRoot();
  return (
    <NotFoundScreen
      version={deviceInfo.getAppVersionWithBuildNumber()}
      toMain={() => navigation.replace(ROOT)}
    />
  );
}
