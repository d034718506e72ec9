import { NavigationContainer } from "@react-navigation/native";
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { OverlayHost, TabBarProvider } from "ui";
import { AuthStack } from "./auth";
import { RPCTimeoutErrorModalStack } from "./overlays/RPCTimeoutError";
import { SmallNavigationRoot } from "./small";

/** All that the user sees: the screens, and over them what may cover them, topmost last. */
export const NavigationRoot = observer(function NavigationRoot() {
  const { appStateHelper, authStackNavigation, navigationContainerTheme } = useRoot();
  return (
    <TabBarProvider>
      <Column>
        <SmallNavigationRoot />
        <Layer>
          <RPCTimeoutErrorModalStack />
        </Layer>
        <Layer>
          <NavigationContainer
            theme={navigationContainerTheme.theme}
            documentTitle={{ enabled: !appStateHelper.isReadyToShowUserInterface }}
            onStateChange={authStackNavigation.setAuthStackRoute}
          >
            <AuthStack />
          </NavigationContainer>
        </Layer>
        <OverlayHost />
      </Column>
    </TabBarProvider>
  );
});

/** Lets touches through wherever it draws nothing. */
function Layer({ children }: { children: ReactNode }) {
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  );
}

const Column = variance(View)(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.background },
}));
