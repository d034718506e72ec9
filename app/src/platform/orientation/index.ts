import { useRoot } from "core";
import { DeviceType, getDeviceTypeAsync } from "expo-device";
import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";
import { reaction } from "mobx";
import { useEffect } from "react";

const WARNING_DELAY = 3000;

/** Keeps phones in portrait orientation and lets tablets rotate. */
export function lockOrientation(): void {
  lock().catch((error: unknown) => {
    // Delay the warning, because it would go unnoticed while the app is starting.
    setTimeout(() => console.warn(error), WARNING_DELAY);
  });
}

/**
 * Updates the orientation lock whenever the window changes. Android may create a new window while the app is running,
 * and the manifest makes each new window start in portrait orientation. Also, a folding phone counts as a tablet while
 * it is unfolded.
 */
export function WindowOrientationLock() {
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
