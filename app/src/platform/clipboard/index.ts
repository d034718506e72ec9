import type { Device } from "common";
import { getStringAsync, setStringAsync } from "expo-clipboard";

export const clipboard: Device["clipboard"] = {
  read: () => getStringAsync(),
  write: (text) => setStringAsync(text),
};
