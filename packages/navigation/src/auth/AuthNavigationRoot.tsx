import { NavigationContainer, type ParamListBase, useNavigationContainerRef } from "@react-navigation/native";
import { device } from "common";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useLayoutEffect } from "react";
import { BackHandler } from "react-native";
import { formatBrowserTabTitle } from "../appNavigation";
import { AuthStack } from "./AuthStack";

/** The sign-in screens. They have a navigation container of their own, independent of the screens that they cover. */
export const AuthNavigationRoot = observer(function AuthNavigationRoot() {
  const { appStateHelper, authStackNavigation, navigationContainerTheme } = useRoot();
  const navigation = useNavigationContainerRef<ParamListBase>();
  const isCovering = !appStateHelper.isReadyToShowUserInterface;

  // Register this handler before the sign-in screens register theirs. The handler that was registered last is called
  // first, so the handlers of the sign-in screens take precedence. The handlers of the covered screens ignore the back
  // button.
  useLayoutEffect(
    () =>
      device.listenToBackButton(() => {
        if (appStateHelper.isReadyToShowUserInterface) {
          return false;
        }
        if (navigation.canGoBack()) {
          navigation.goBack();
        } else {
          BackHandler.exitApp();
        }
        return true;
      }),
    [appStateHelper, navigation],
  );

  return (
    <NavigationContainer
      ref={navigation}
      theme={navigationContainerTheme.theme}
      documentTitle={{ enabled: isCovering, formatter: formatBrowserTabTitle }}
      onStateChange={authStackNavigation.setAuthStackRoute}
      // Report the first screen here, because `onStateChange` isn't called for it.
      onReady={() => authStackNavigation.setAuthStackRoute(navigation.getRootState())}
    >
      <AuthStack />
    </NavigationContainer>
  );
});
