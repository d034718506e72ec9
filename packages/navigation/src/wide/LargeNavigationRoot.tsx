import { NavigationContainer } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { PageMemoryProvider, writeDocumentTitle } from "../helpers";
import { LargeHomeStack } from "./LargeHomeStack";

/** The wide layout. It starts where the user was in the other one. */
export const LargeNavigationRoot = observer(function LargeNavigationRoot() {
  const { appStateHelper, navigationContainerTheme, largeNavigationContainerBinding: binding } = useRoot();
  return (
    <NavigationContainer
      documentTitle={{ enabled: appStateHelper.isReadyToShowUserInterface, formatter: writeDocumentTitle }}
      theme={navigationContainerTheme.theme}
      initialState={binding.initialState}
      onStateChange={binding.onStateChange}
      linking={binding.linking}
      ref={binding.onRef}
      onReady={binding.onReady}
    >
      <PageMemoryProvider>
        <LargeHomeStack />
      </PageMemoryProvider>
    </NavigationContainer>
  );
});
