import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LayoutNavigation } from "../appNavigation";
import { LargeHomeStack } from "./LargeHomeStack";

export const LargeNavigationRoot = observer(function LargeNavigationRoot() {
  return (
    <LayoutNavigation binding={useRoot().largeNavigationContainerBinding}>
      <LargeHomeStack />
    </LayoutNavigation>
  );
});
