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
 * Sets the orientation again whenever the window changes. The manifest makes each new window start in portrait
 * orientation, even if Android creates it while the app is already running. A phone may also unfold into a tablet.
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
