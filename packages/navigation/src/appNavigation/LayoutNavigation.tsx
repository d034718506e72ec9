/*
 * Connects one layout's binding to React Navigation. The binding supplies the initial state, the
 * linking and the callbacks, and the same object goes to the back handling.
 */
import { NavigationContainer } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { formatDocumentTitle } from "./routeText";
import { type LayoutBinding, useHandleBack } from "./useHandleBack";

interface Props {
  binding: LayoutBinding;
  children: ReactNode;
}

/** Holds the screens of a layout. It starts where the user was in the other one. */
export const LayoutNavigation = observer(function LayoutNavigation({ binding, children }: Props) {
  // Both are read during render, so the observer updates the theme, and turns on the document
  // title once the user interface is ready.
  const { appStateHelper, navigationContainerTheme } = useRoot();
  useHandleBack(binding);
  // React Navigation reads `initialState` only on mount, so a later change to it doesn't move the
  // user.
  return (
    <NavigationContainer
      documentTitle={{ enabled: appStateHelper.isReadyToShowUserInterface, formatter: formatDocumentTitle }}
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
