import { recordTouch, variance } from "common/views";
import { useRoot } from "core";
import { when } from "mobx";
import { observer } from "mobx-react-lite";
import { startTransition, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { IsCovered, Layers, LiveRegion, OverlayHost, TabBarProvider, useStepTutorial } from "ui";
import { PageStateProvider } from "./appNavigation";
import { AuthNavigationRoot } from "./auth";
import { area, preloadScreens } from "./loading";
import { ModalStack } from "./overlays/Adverts";
import { BlockchainNetworksModalStack } from "./overlays/BlockchainNetworks";
import { OfflineNotice } from "./overlays/OfflineNotice";
import { PushAdvertSplashContainer } from "./overlays/PushAdvertSplash";
import { RPCTimeoutErrorModalStack, RPCTimeoutErrorNotice } from "./overlays/RPCTimeoutError";
import { AttemptsAcrossLayoutsProvider } from "./parts";
import { SmallNavigationRoot } from "./phone";

const LargeNavigationRoot = area(() => import("./wide"))("LargeNavigationRoot");

const stopClick = (event: { stopPropagation(): void }) => event.stopPropagation();

/** All that the user sees: the screens, and what may cover them, topmost last. */
export const NavigationRoot = observer(function NavigationRoot() {
  const { appStateHelper, layoutHelperState, navigation, navigationContainer, splashScreenState } = useRoot();
  const isCovered = !appStateHelper.isReadyToShowUserInterface;
  const [isDrawn, setDrawn] = useState(!isCovered);
  // The sign-in comes first: what it covers is drawn behind it.
  useEffect(() => startTransition(() => setDrawn(true)), []);
  useEffect(() => when(() => splashScreenState.animationFinished, preloadScreens), [splashScreenState]);
  return (
    <TabBarProvider>
      <Background onTouchStart={recordTouch}>
        <Layers>
          {/* Under the sign-in the app can't be reached by the Tab key or a screen reader either. */}
          <View
            key={navigation.version}
            style={StyleSheet.absoluteFill}
            aria-hidden={isCovered}
            // On a phone fingers go through what covers it, wherever that has no ground of its own.
            pointerEvents={isCovered ? "none" : "auto"}
            // The Tab key of an Android keyboard leads there all the same, but what it presses does nothing.
            {...{ inert: isCovered, onClickCapture: isCovered ? stopClick : undefined }}
            // Else a phone takes the screens out of the window and puts them back whenever this changes.
            collapsable={false}
          >
            <IsCovered value={isCovered}>
              <OverlayHost>
                <Layers>
                  <View style={{ flex: 1 }}>
                    <AttemptsAcrossLayoutsProvider>
                      <PageStateProvider>
                        {isDrawn &&
                          (layoutHelperState.isLarge ? <LargeNavigationRoot /> : <SmallNavigationRoot />)}
                      </PageStateProvider>
                    </AttemptsAcrossLayoutsProvider>
                    <LiveRegion>
                      <OfflineNotice />
                      <RPCTimeoutErrorNotice />
                    </LiveRegion>
                  </View>
                  {/* After the screens, so that the back button closes what lies over them first. */}
                  {navigationContainer.ref && <Notices />}
                </Layers>
              </OverlayHost>
            </IsCovered>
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
      {/* They wait until nothing else lies over the app. */}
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
