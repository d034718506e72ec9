/*
 * Mounts React Navigation for a layout from a single binding, which carries the starting state,
 * the linking and the state, ref and ready callbacks.
 */
import { NavigationContainer } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { formatBrowserTabTitle } from "./screenTitle";
import { type LayoutBinding, useHandleBack } from "./useHandleBack";

interface Props {
  binding: LayoutBinding;
  children: ReactNode;
}

/** Contains the screens of one layout. After a change of layout, the user stays where they were. */
export const LayoutNavigationContainer = observer(function LayoutNavigationContainer({
  binding,
  children,
}: Props) {
  const { appStateHelper, navigationContainerTheme } = useRoot();
  // Takes the same binding as the container below, so back handling and navigation state belong to
  // the same layout.
  useHandleBack(binding);
  // `initialState` counts only on mount. Later moves are reported through `onStateChange`.
  return (
    <NavigationContainer
      documentTitle={{ enabled: appStateHelper.isReadyToShowUserInterface, formatter: formatBrowserTabTitle }}
      theme={navigationContainerTheme.theme}
      initialState={binding.initialState}
      onStateChange={binding.onStateChange}
      linking={binding.linking}
      ref={binding.onRef}
      onReady={binding.onReady}
    >
      {children}
    </NavigationContainer>
  );
});
