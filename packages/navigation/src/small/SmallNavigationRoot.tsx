/*
 * Connects the phone's stack to a binding held in the root: navigation starts from the binding's
 * state, and the container passes its ref, readiness and later states back to it.
 */
import { NavigationContainer } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { writeDocumentTitle } from "../helpers";
import { SmallHomeStack } from "./SmallHomeStack";

/** The phone's layout. It starts where the user was in the other one. */
export const SmallNavigationRoot = observer(function SmallNavigationRoot() {
  const { appStateHelper, navigationContainerTheme, smallNavigationContainerBinding: binding } = useRoot();
  // React Navigation reads `initialState` only when the container mounts, so changing it later
  // doesn't move the user.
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
      <SmallHomeStack />
    </NavigationContainer>
  );
});
