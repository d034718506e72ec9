import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LayoutNavigation, PageMemoryProvider } from "../way";
import { LargeHomeStack } from "./LargeHomeStack";

export const LargeNavigationRoot = observer(function LargeNavigationRoot() {
  return (
    <LayoutNavigation binding={useRoot().largeNavigationContainerBinding}>
      <PageMemoryProvider>
        <LargeHomeStack />
      </PageMemoryProvider>
    </LayoutNavigation>
  );
});
