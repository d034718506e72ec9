import { LoadingIndicatorStatus } from "common";
import { createSwitchNavigator } from "common/views";
import { type AuthRoute, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentType, createElement, useEffect, useRef } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { ScreenWithInitialFocus } from "../appNavigation";
import { AuthBackground } from "./AuthBackground";
import { authScreens } from "./authScreens";
import { useAuthStackAnimation } from "./useAuthStackAnimation";

const { Navigator, Screen } = createSwitchNavigator();

/** Covers the app until the user may enter it. The progress of the sign-in decides which screen is shown. */
export const AuthStack = observer(function AuthStack() {
  const strings = useStrings();
  const { appStateHelper, authNavigationHelper, loadingIndicator, splashScreenState } = useRoot();
  const current = authNavigationHelper.route;
  const isLoaderOn = loadingIndicator.loadingStatus === LoadingIndicatorStatus.Active;
  const { route, version, isWaiting, wrapperStyle } = useAuthStackAnimation(current, isLoaderOn);
  useKeyboardDismissOnArrival(current);
  // Render nothing while the splash screen hides the app. This way, the first useful screen appears sooner.
  const isUnderSplash = !appStateHelper.isReadyToHideSplashScreen && !splashScreenState.animationFinished;

  return route && !isUnderSplash ? (
    // Let touches pass while the last sign-in screen fades out, because the user can already use the app.
    <View style={StyleSheet.absoluteFill} pointerEvents={current ? "auto" : "none"}>
      <AuthBackground />
      <Animated.View
        style={[StyleSheet.absoluteFill, wrapperStyle]}
        pointerEvents={isWaiting ? "none" : undefined}
      >
        <Navigator
          screenOptions={{ headerShown: false, animation: "none" }}
          screenLayout={({ options, children }) => (
            <ScreenWithInitialFocus isSignIn title={options.title}>
              {children}
            </ScreenWithInitialFocus>
          )}
        >
          {authScreens[route.kind].map(({ name, title, component }) => (
            <Screen
              key={name}
              navigationKey={String(version)}
              name={name}
              options={{ title: typeof title === "string" ? strings[title] : title(strings) }}
            >
              {/*
               * Pass the route's parameters here instead of storing them in the navigation state. They may contain an
               * error object, and the navigation warns about values that it can't serialize.
               */}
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

/**
 * Closes the on-screen keyboard when the sign-in screens cover the app. Without this, a text field of the app would
 * keep it open.
 */
function useKeyboardDismissOnArrival(route: AuthRoute | undefined): void {
  const wasAbsent = useRef(!route);
  useEffect(() => {
    if (wasAbsent.current && route) {
      Keyboard.dismiss();
    }
    wasAbsent.current = !route;
  }, [route]);
}
