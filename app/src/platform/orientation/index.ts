import { DeviceType, getDeviceTypeAsync } from "expo-device";
import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";

const WARNING_DELAY = 3000;

/** Phones stay upright, tablets turn. */
export function lockOrientation(): void {
  lock().catch((error: unknown) => {
    // While the app starts nobody would see it.
    setTimeout(() => console.warn(error), WARNING_DELAY);
  });
}

async function lock(): Promise<void> {
  if ((await getDeviceTypeAsync()) === DeviceType.TABLET) {
    // The app's manifest has locked them too.
    await unlockAsync();
  } else {
    await lockAsync(OrientationLock.PORTRAIT_UP);
  }
}
