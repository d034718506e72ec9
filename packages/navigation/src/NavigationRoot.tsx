import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, startTransition, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { OverlayHost, TabBarProvider } from "ui";
import { AuthNavigationRoot } from "./auth";
import { RPCTimeoutErrorModalStack } from "./overlays/RPCTimeoutError";
import { SmallNavigationRoot } from "./small";

/** All that the user sees: the screens, and what may cover them, topmost last. */
export const NavigationRoot = observer(function NavigationRoot() {
  const isCovered = !useRoot().appStateHelper.isReadyToShowUserInterface;
  const [isDrawn, setDrawn] = useState(!isCovered);
  // The sign-in comes first: what it covers is drawn behind it.
  useEffect(() => startTransition(() => setDrawn(true)), []);
  return (
    <TabBarProvider>
      <Ground>
        {/* Under the sign-in the app can't be reached by the Tab key or a screen reader either. */}
        <View style={StyleSheet.absoluteFill} aria-hidden={isCovered} {...{ inert: isCovered }}>
          {isDrawn && <SmallNavigationRoot />}
          <Layer>
            <RPCTimeoutErrorModalStack />
          </Layer>
        </View>
        <Layer>
          <AuthNavigationRoot />
        </Layer>
        <OverlayHost />
      </Ground>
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

const Ground = variance(View)(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.background },
}));
