/*
 * Plays the app's start again and again inside the gallery. A small set of simulated start-up
 * state is laid over the real root and handed to the launcher through the context. One button
 * replaces that state and remounts the launcher, the other reports that the app is ready.
 */
import { LoadingIndicatorStatus, SplashScreenStateImpl } from "common";
import { RootContext, useTheme } from "common/views";
import { useRoot } from "core";
import { observable, runInAction } from "mobx";
import { useMemo, useState } from "react";
import { Text } from "react-native";
import { Button, Launcher, Loader } from "ui";
import { Sample } from "../Sample";
import { Screen } from "../Screen";

/** Simulates the parts of a starting app that the splash screen reads. */
function createStartingApp(start: number) {
  // One object serves under two names below, so a change made through either is seen through both.
  const splashScreenState = new SplashScreenStateImpl();
  return {
    start,
    splashScreenState,
    splashScreenBinding: splashScreenState,
    appStateHelper: observable({ isReadyToHideSplashScreen: false }),
    bootSplash: { completed: true },
  };
}

export function Splash() {
  // The real root becomes the prototype of the context value. The simulated parts hide its
  // properties of the same name for the launcher only, and everything else is still read from the
  // real one.
  const root = useRoot();
  const { palette } = useTheme();
  // Counts the starts and doubles as the launcher's key. Going from 1 to 2 makes React discard the
  // old launcher with its inner state and mount a new one.
  const [start, setStart] = useState(1);
  // Keeps the same state across other renders, such as a change of theme. Without the memo, each
  // render would begin with a new splash screen state.
  const app = useMemo(() => createStartingApp(start), [start]);
  return (
    <>
      <Sample title="Launcher">
        <Button title="Start again" onPress={() => setStart(start + 1)} />
        <Button
          title="The app is ready"
          onPress={() =>
            runInAction(() => {
              // An observable flag, changed inside an action as MobX expects, so observers of it
              // react.
              app.appStateHelper.isReadyToHideSplashScreen = true;
            })
          }
        />
        <Screen>
          <RootContext value={Object.assign(Object.create(root), app)}>
            <Launcher key={app.start}>
              <Text style={{ padding: 30, fontSize: 30, color: palette.textMain }}>Your wallets</Text>
            </Launcher>
          </RootContext>
        </Screen>
      </Sample>
      <Sample title="Loader">
        <Screen height={200}>
          <Loader loadingStatus={LoadingIndicatorStatus.Active} />
        </Screen>
      </Sample>
    </>
  );
}
