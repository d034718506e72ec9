import { NavigationContainer, type ParamListBase, useNavigationContainerRef } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { BackHandler } from "react-native";
import { useBackPress } from "ui";
import { AuthStack } from "./AuthStack";

/** The sign-in, in a navigation of its own: it knows nothing of the screens that it covers. */
export const AuthNavigationRoot = observer(function AuthNavigationRoot() {
  const { appStateHelper, authStackNavigation, navigationContainerState, navigationContainerTheme } =
    useRoot();
  const navigation = useNavigationContainerRef<ParamListBase>();
  const isCovering = !appStateHelper.isReadyToShowUserInterface;

  // Else the back button would walk through the covered screens.
  const goBack = useCallback(() => {
    if (navigation.canGoBack()) {
      navigation.goBack();
    } else {
      BackHandler.exitApp();
    }
  }, [navigation]);
  // The latest listener is asked first, so this one waits for those of the covered screens.
  const isAppDrawn = navigationContainerState.latestState !== undefined;
  useBackPress(isCovering && isAppDrawn, goBack);

  return (
    <NavigationContainer
      ref={navigation}
      theme={navigationContainerTheme.theme}
      documentTitle={{ enabled: isCovering }}
      onStateChange={authStackNavigation.setAuthStackRoute}
      // The first screen is no change.
      onReady={() => authStackNavigation.setAuthStackRoute(navigation.getRootState())}
    >
      <AuthStack />
    </NavigationContainer>
  );
});
