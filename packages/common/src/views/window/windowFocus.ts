/*
 * Passes React Native's focus and blur events to one handler as true and false, until the returned
 * disposer removes both subscriptions.
 */
import { AppState } from "react-native";
import { batchDisposers, type Disposer } from "../../basics";

export function listenToWindowFocus(handler: (isFocused: boolean) => void): Disposer {
  const focus = AppState.addEventListener("focus", () => handler(true));
  const blur = AppState.addEventListener("blur", () => handler(false));
  return batchDisposers(
    () => focus.remove(),
    () => blur.remove(),
  );
}
