import { variance } from "common/views";
import { useRoot } from "core";
import { when } from "mobx";
import { observer } from "mobx-react-lite";
import { type ReactNode, startTransition, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { IsCovered, OverlayHost, TabBarProvider, useStepTutorial } from "ui";
import { AuthNavigationRoot } from "./auth";
import { area, loadAreas } from "./loading";
import { ModalStack } from "./overlays/Adverts";
import { BlockchainNetworksModalStack } from "./overlays/BlockchainNetworks";
import { OfflineNotice } from "./overlays/OfflineNotice";
import { PushAdvertSplashContainer } from "./overlays/PushAdvertSplash";
import { RPCTimeoutErrorModalStack, RPCTimeoutErrorNotice } from "./overlays/RPCTimeoutError";
import { TurnedAttemptsProvider } from "./parts";
import { SmallNavigationRoot } from "./phone";

const LargeNavigationRoot = area(() => import("./wide"))("LargeNavigationRoot");

/** All that the user sees: the screens, and what may cover them, topmost last. */
export const NavigationRoot = observer(function NavigationRoot() {
  const { appStateHelper, layoutHelperState, navigation, navigationContainer, splashScreenState } = useRoot();
  const isCovered = !appStateHelper.isReadyToShowUserInterface;
  const [isDrawn, setDrawn] = useState(!isCovered);
  // The sign-in comes first: what it covers is drawn behind it.
  useEffect(() => startTransition(() => setDrawn(true)), []);
  useEffect(() => when(() => splashScreenState.animationFinished, loadAreas), [splashScreenState]);
  return (
    <TabBarProvider>
      <Ground>
        {/* Under the sign-in the app can't be reached by the Tab key or a screen reader either. */}
        <View
          key={navigation.version}
          style={StyleSheet.absoluteFill}
          aria-hidden={isCovered}
          {...{ inert: isCovered }}
        >
          <IsCovered value={isCovered}>
            <TurnedAttemptsProvider>
              {isDrawn && (layoutHelperState.isLarge ? <LargeNavigationRoot /> : <SmallNavigationRoot />)}
            </TurnedAttemptsProvider>
            <OfflineNotice />
            <RPCTimeoutErrorNotice />
            {/* After the screens, so that the back button closes what lies over them first. */}
            {navigationContainer.ref && <Notices />}
          </IsCovered>
        </View>
        <Layer>
          <AuthNavigationRoot />
        </Layer>
        <OverlayHost />
      </Ground>
    </TabBarProvider>
  );
});

const Notices = observer(function Notices() {
  const { permissionQueueProtector, pushAdvert } = useRoot();
  const tour = useStepTutorial();
  const isOnTour = tour.isVisible && tour.currentStep !== undefined;
  return (
    <>
      {/* They wait until nothing else lies over the app. */}
      {!isOnTour && !permissionQueueProtector.isAsking && (
        <Layer>
          {!pushAdvert.advert && <ModalStack />}
          <PushAdvertSplashContainer />
        </Layer>
      )}
      <Layer>
        <BlockchainNetworksModalStack />
      </Layer>
      <Layer>
        <RPCTimeoutErrorModalStack />
      </Layer>
    </>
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
