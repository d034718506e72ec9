import { useRoot } from "core";
import { DeviceType, getDeviceTypeAsync } from "expo-device";
import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";
import { reaction } from "mobx";
import { useEffect } from "react";

const WARNING_DELAY = 3000;

/** Phones stay upright, tablets turn. */
export function lockOrientation(): void {
  lock().catch((error: unknown) => {
    // While the app starts nobody would see it.
    setTimeout(() => console.warn(error), WARNING_DELAY);
  });
}

/**
 * The manifest has every window begin upright, also one that Android makes while the app runs: after a message has
 * started it, or in another language. And a phone may unfold into a tablet.
 */
export function WindowOrientation() {
  const { windowDimensionsState } = useRoot();
  useEffect(
    () => reaction(() => windowDimensionsState.window, lockOrientation, { fireImmediately: true }),
    [windowDimensionsState],
  );
  return null;
}

async function lock(): Promise<void> {
  if ((await getDeviceTypeAsync()) === DeviceType.TABLET) {
    await unlockAsync();
  } else {
    await lockAsync(OrientationLock.PORTRAIT_UP);
  }
}
