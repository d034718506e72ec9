/*
 * Ties the phone's stack to the root's `smallNavigationContainerBinding` by rendering it inside
 * the navigation container that receives this binding.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LayoutNavigationContainer } from "../appNavigation";
import { SmallHomeStack } from "./SmallHomeStack";

/** The phone's layout. */
export const SmallNavigationRoot = observer(function SmallNavigationRoot() {
  return (
    <LayoutNavigationContainer binding={useRoot().smallNavigationContainerBinding}>
      <SmallHomeStack />
    </LayoutNavigationContainer>
  );
});
