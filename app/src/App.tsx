import { PortalProvider } from "common/views";
import { RootProvider } from "core";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { SystemBars } from "./platform/systemBars";
import { MobileRootServiceFactoryImpl } from "./root";
import { StartPage } from "./StartPage";

const rootServiceFactory = new MobileRootServiceFactoryImpl();

/** What every view can rely on, outermost first. */
export function App() {
  return (
    <KeyboardProvider>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <SafeAreaProvider>
          <RootProvider rootServiceFactory={rootServiceFactory}>
            <PortalProvider>
              <SystemBars />
              <StartPage />
            </PortalProvider>
          </RootProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </KeyboardProvider>
  );
}
