import { variance } from "common/views";
import { useRoot } from "core";
import { when } from "mobx";
import { observer } from "mobx-react-lite";
import { startTransition, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { IsCoveredContext, Layers, LiveRegion, OverlayHost, TabBarProvider, useStepTutorial } from "ui";
import { AuthNavigationRoot } from "./auth";
import { lazyScreens, preloadScreens } from "./loading";
import { ModalStack } from "./overlays/Adverts";
import { BlockchainNetworksModalStack } from "./overlays/BlockchainNetworks";
import { OfflineNotice } from "./overlays/OfflineNotice";
import { PushAdvertSplashContainer } from "./overlays/PushAdvertSplash";
import { RPCTimeoutErrorModalStack } from "./overlays/RPCTimeoutError";
import { SmallNavigationRoot } from "./phone";

const LargeNavigationRoot = lazyScreens(() => import("./wide"))("LargeNavigationRoot");

const stopClick = (event: { stopPropagation(): void }) => event.stopPropagation();

/** The screens, and on top of them the notices, adverts and sign-in screens that can cover them. */
export const NavigationRoot = observer(function NavigationRoot() {
  const { appStateHelper, layoutHelperState, navigation, navigationContainer, splashScreenState } = useRoot();
  const isCovered = !appStateHelper.isReadyToShowUserInterface;
  const [isRendered, setRendered] = useState(!isCovered);
  // Render the sign-in first, and then the screens that it covers.
  useEffect(() => startTransition(() => setRendered(true)), []);
  useEffect(() => when(() => splashScreenState.animationFinished, preloadScreens), [splashScreenState]);
  return (
    <TabBarProvider>
      <Background>
        <Layers>
          {/* Hide the screens from screen readers and, in browsers, from the Tab key while they are covered. */}
          <View
            key={navigation.version}
            style={StyleSheet.absoluteFill}
            aria-hidden={isCovered}
            // Ignore touches while the app is covered. On phones, touches pass through the sign-in screens wherever
            // these have no background.
            pointerEvents={isCovered ? "none" : "auto"}
            // Android users can still reach the covered app with the Tab key of a connected keyboard, so ignore their
            // presses.
            {...{ inert: isCovered, onClickCapture: isCovered ? stopClick : undefined }}
            // Without this, React Native removes all screens from the native view hierarchy and adds them again when
            // the props above change.
            collapsable={false}
          >
            <IsCoveredContext value={isCovered}>
              <OverlayHost>
                <Layers>
                  <View style={{ flex: 1 }}>
                    {isRendered &&
                      (layoutHelperState.isLarge ? <LargeNavigationRoot /> : <SmallNavigationRoot />)}
                    <LiveRegion>
                      <OfflineNotice />
                    </LiveRegion>
                  </View>
                  {/* Render the notices after the screens, so that the back button closes the notices first. */}
                  {navigationContainer.ref && <Notices />}
                </Layers>
              </OverlayHost>
            </IsCoveredContext>
          </View>
          <OverlayHost>
            <AuthNavigationRoot />
          </OverlayHost>
        </Layers>
      </Background>
    </TabBarProvider>
  );
});

const Notices = observer(function Notices() {
  const { permissionQueueProtector, pushAdvert } = useRoot();
  const tour = useStepTutorial();
  const isOnTour = tour.isVisible && tour.currentStep !== undefined;
  return (
    <Layers>
      {/* Adverts wait until the tour is over and no permission or update prompt is open. */}
      {!isOnTour && !permissionQueueProtector.isAsking && (
        <>
          {!pushAdvert.advert && <ModalStack />}
          <PushAdvertSplashContainer />
        </>
      )}
      <BlockchainNetworksModalStack />
      <RPCTimeoutErrorModalStack />
    </Layers>
  );
});

const Background = variance(View)(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.background },
}));
