import type { NavigationProp } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useIsDimensions, useTabBarLayout } from "ui";
import type { PhoneParams } from "../../../way";
import { DebugContainer } from "./DebugContainer";

/** The developers' panel: a tab of the phone, a page of the wide layout. */
export const DebugBinding = observer(function DebugBinding({
  navigation,
}: {
  navigation: Pick<NavigationProp<PhoneParams>, "navigate">;
}) {
  const { height } = useTabBarLayout();
  const isWide = useIsDimensions("lg");
  return (
    <DebugContainer
      bottomTabBarHeight={isWide ? undefined : height}
      goToLogs={() => navigation.navigate("ListLogs")}
      goToSignOutReasonLogs={() => navigation.navigate("ListSignOutReasonLogs")}
      goToEnvironmentList={() => navigation.navigate("ListEnvironment")}
      goToEnvironmentForm={() => navigation.navigate("PromptEnvironmentForm")}
    />
  );
});
