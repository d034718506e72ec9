import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LayoutNavigation } from "../appNavigation";
import { SmallHomeStack } from "./SmallHomeStack";

/** The phone's layout. */
export const SmallNavigationRoot = observer(function SmallNavigationRoot() {
  return (
    <LayoutNavigation binding={useRoot().smallNavigationContainerBinding}>
      <SmallHomeStack />
    </LayoutNavigation>
  );
});
