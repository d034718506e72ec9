import type { Disposer } from "common";
import { BackHandler } from "react-native";

export function listenToBackButton(handler: () => boolean): Disposer {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}

/** A no-op, because phones have no browser history. */
export function redirectBrowserHistoryToStart(): void {}
