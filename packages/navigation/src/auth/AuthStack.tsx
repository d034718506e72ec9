import { LoadingIndicatorStatus } from "common";
import { createSwitchNavigator } from "common/views";
import { type AuthRoute, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentType, createElement, useEffect, useRef } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { ScreenFocus } from "../appNavigation";
import { AuthBackground } from "./AuthBackground";
import { authScreens } from "./authScreens";
import { useAuthStackAnimation } from "./useAuthStackAnimation";

const { Navigator, Screen } = createSwitchNavigator();

/** Covers the app until the user may enter. Which screen is due follows from how far he is signed in. */
export const AuthStack = observer(function AuthStack() {
  const strings = useStrings();
  const { appStateHelper, authNavigationHelper, loadingIndicator, splashScreenState } = useRoot();
  const current = authNavigationHelper.route;
  const isLoaderOn = loadingIndicator.loadingStatus === LoadingIndicatorStatus.Active;
  const { route, version, isWaiting, wrapperStyle } = useAuthStackAnimation(current, isLoaderOn);
  useKeyboardDismissOnArrival(current);
  // Nobody sees the app wait there, and the first screen that is worth seeing comes sooner.
  const isUnderSplash = !appStateHelper.isReadyToHideSplashScreen && !splashScreenState.animationFinished;

  return route && !isUnderSplash ? (
    // The app below can be used while the last screen fades.
    <View style={StyleSheet.absoluteFill} pointerEvents={current ? "auto" : "none"}>
      <AuthBackground />
      <Animated.View
        style={[StyleSheet.absoluteFill, wrapperStyle]}
        pointerEvents={isWaiting ? "none" : undefined}
      >
        <Navigator
          screenOptions={{ headerShown: false, animation: "none" }}
          screenLayout={({ options, children }) => (
            <ScreenFocus isSignIn title={options.title}>
              {children}
            </ScreenFocus>
          )}
        >
          {authScreens[route.kind].map(({ name, title, component }) => (
            <Screen
              key={name}
              navigationKey={String(version)}
              name={name}
              options={{ title: typeof title === "string" ? strings[title] : title(strings) }}
            >
              {/* With the route's own parameters the navigation would warn of an error among them, which it can't store. */}
              {(screen) =>
                createElement(component as ComponentType<{ route: object }>, {
                  ...screen,
                  route: { ...screen.route, params: route.params },
                })
              }
            </Screen>
          ))}
        </Navigator>
      </Animated.View>
    </View>
  ) : null;
});

/** A text field of the app must not keep its keyboard when the stack covers it. */
function useKeyboardDismissOnArrival(route: AuthRoute | undefined): void {
  const wasAbsent = useRef(!route);
  useEffect(() => {
    if (wasAbsent.current && route) {
      Keyboard.dismiss();
    }
    wasAbsent.current = !route;
  }, [route]);
}
