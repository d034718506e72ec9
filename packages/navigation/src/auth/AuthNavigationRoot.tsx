import { NavigationContainer, type ParamListBase, useNavigationContainerRef } from "@react-navigation/native";
import { device } from "common";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useLayoutEffect } from "react";
import { BackHandler } from "react-native";
import { formatDocumentTitle } from "../appNavigation";
import { AuthStack } from "./AuthStack";

/** The sign-in, in a navigation of its own: it knows nothing of the screens that it covers. */
export const AuthNavigationRoot = observer(function AuthNavigationRoot() {
  const { appStateHelper, authStackNavigation, navigationContainerTheme } = useRoot();
  const navigation = useNavigationContainerRef<ParamListBase>();
  const isCovering = !appStateHelper.isReadyToShowUserInterface;

  // Before the screens, which are asked first. Those that it covers let it pass.
  useLayoutEffect(
    () =>
      device.onHardwareBack(() => {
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
      documentTitle={{ enabled: isCovering, formatter: formatDocumentTitle }}
      onStateChange={authStackNavigation.setAuthStackRoute}
      // The first screen is no change.
      onReady={() => authStackNavigation.setAuthStackRoute(navigation.getRootState())}
    >
      <AuthStack />
    </NavigationContainer>
  );
});
