import type { Device } from "common";
import { requireNativeModule } from "expo";
import { getStringAsync, setStringAsync } from "expo-clipboard";

/** Implemented in `modules/secret-clipboard`. It copies texts without showing them in the system's preview. */
interface SecretClipboard {
  write(text: string): Promise<void>;
}

export const clipboard: Device["clipboard"] = {
  read: () => getStringAsync(),
  async write(text, { sensitive = false } = {}) {
    if (!sensitive) {
      return setStringAsync(text);
    }
    await requireNativeModule<SecretClipboard>("SecretClipboard").write(text);
    return true;
  },
};
