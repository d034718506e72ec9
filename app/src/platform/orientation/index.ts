import { DeviceType, getDeviceTypeAsync } from "expo-device";
import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";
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
 * started it, or in another language.
 */
export function WindowOrientation() {
  useEffect(lockOrientation, []);
  return null;
}

async function lock(): Promise<void> {
  if ((await getDeviceTypeAsync()) === DeviceType.TABLET) {
    await unlockAsync();
  } else {
    await lockAsync(OrientationLock.PORTRAIT_UP);
  }
}
