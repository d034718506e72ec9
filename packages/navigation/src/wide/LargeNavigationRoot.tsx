/*
 * Connects the stack of pages and modals to the navigation container that the root store keeps for
 * the wide layout.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LayoutNavigationContainer } from "../appNavigation";
import { LargeHomeStack } from "./LargeHomeStack";

export const LargeNavigationRoot = observer(function LargeNavigationRoot() {
  return (
    <LayoutNavigationContainer binding={useRoot().largeNavigationContainerBinding}>
      <LargeHomeStack />
    </LayoutNavigationContainer>
  );
});
