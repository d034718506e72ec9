import type { Disposer } from "common";
import { BackHandler } from "react-native";

export function listenToBackButton(handler: () => boolean): Disposer {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}

/** There is no browser history on a phone. */
export function redirectBrowserHistoryToStart(): void {}
