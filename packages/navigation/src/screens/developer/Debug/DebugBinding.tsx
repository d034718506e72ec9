import { observer } from "mobx-react-lite";
import { useIsDimensions, useTabBarLayout } from "ui";
import { useWay } from "../../../way";
import { DebugContainer } from "./DebugContainer";

/** The developers' panel: a tab of the phone, a page of the wide layout. */
export const DebugBinding = observer(function DebugBinding() {
  const { height } = useTabBarLayout();
  const way = useWay();
  const isWide = useIsDimensions("lg");
  return (
    <DebugContainer
      bottomTabBarHeight={isWide ? undefined : height}
      goToLogs={() => way.open("ListLogs")}
      goToSignOutReasonLogs={() => way.open("ListSignOutReasonLogs")}
      goToEnvironmentList={() => way.open("ListEnvironment")}
      goToEnvironmentForm={() => way.open("PromptEnvironmentForm")}
    />
  );
});
