import AsyncStorage from "@react-native-async-storage/async-storage";
import type { DeviceStorage } from "core";
import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";

export const preferences = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, text: string) => AsyncStorage.setItem(key, text),
  delete: (key: string) => AsyncStorage.removeItem(key),
  getAll: async () => AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
  clear: () => AsyncStorage.clear(),
};

/**
 * A second encryption key, for phones that can no longer use the first one, for example after a system update. It's
 * used if writing with the first key fails. From then on, `get` returns `null` if a text can't be read. Before that, it
 * rejects.
 */
const SPARE = { keychainService: "spare" };
const IS_IN_USE = "isInUse";

/** Android writes each text atomically, so credentials are never stored incompletely. */
export const secrets: DeviceStorage = {
  async get(key) {
    try {
      return (await getItemAsync(key)) ?? (await getItemAsync(key, SPARE));
    } catch (error) {
      if (await getItemAsync(IS_IN_USE, SPARE)) {
        return getItemAsync(key, SPARE);
      }
      throw error;
    }
  },
  async set(key, text) {
    try {
      await setItemAsync(key, text);
    } catch {
      // Write the new text first, so that the old one isn't lost if the second key fails, too.
      await setItemAsync(key, text, SPARE);
      await setItemAsync(IS_IN_USE, "yes", SPARE);
      await deleteItemAsync(key);
    }
  },
  async delete(key) {
    await deleteItemAsync(key);
    await deleteItemAsync(key, SPARE);
  },
};
