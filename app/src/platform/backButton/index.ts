import type { Disposer } from "common";
import { BackHandler } from "react-native";

export function onHardwareBack(handler: () => boolean): Disposer {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}

/** There are no pages beside the screens. */
export function invalidateBrowserHistory(): void {}
