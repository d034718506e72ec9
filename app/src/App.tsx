/*
 * Nests the app's providers around its navigation. The order matters, because a component can only
 * use the context of providers above it. `RenderErrorsBoundary` is inside `RootProvider`, so an
 * error thrown by `RootProvider` itself doesn't reach it. `FlashMessageInstance` is next to
 * `Launcher` rather than in it, so it doesn't depend on what `Launcher` renders.
 */
import { PortalProvider } from "common/views";
import { RootProvider } from "core";
import { NavigationRoot, RenderErrorsBoundary, UpdateAppChecker } from "navigation";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { FlashMessageInstance, KeyboardProvider, Launcher, Layers, TutorialProvider } from "ui";
import { WindowOrientationLock } from "./platform/orientation";
import { PageLanguageAttribute } from "./platform/pageLanguage";
import { SystemBars } from "./platform/systemBars";
import { MobileRootServiceFactoryImpl } from "./root";

/**
 * Created once, outside the component, so that `RootProvider` gets the same factory each time
 * `App` renders.
 */
const rootServiceFactory = new MobileRootServiceFactoryImpl();

/** The user interface of the app, with the outermost providers around its screens. `NavigationRoot` adds the others. */
export function App() {
  // `UpdateAppChecker` is a sibling of `TutorialProvider`, so it shares `Layers` with the screens
  // but can't use the tutorial's context.
  return (
    <KeyboardProvider>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <RootProvider rootServiceFactory={rootServiceFactory}>
            <RenderErrorsBoundary>
              <PortalProvider>
                <Launcher>
                  <WindowOrientationLock />
                  <SystemBars />
                  <PageLanguageAttribute />
                  <Layers>
                    <TutorialProvider>
                      <NavigationRoot />
                    </TutorialProvider>
                    <UpdateAppChecker />
                  </Layers>
                </Launcher>
                <FlashMessageInstance />
              </PortalProvider>
            </RenderErrorsBoundary>
          </RootProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </KeyboardProvider>
  );
}
