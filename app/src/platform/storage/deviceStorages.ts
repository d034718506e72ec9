/*
 * Offers the phone's two storages: `preferences` keeps texts in AsyncStorage, and `secrets` keeps
 * them encrypted in expo-secure-store.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import type { DeviceStorage } from "core";
import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";

export const preferences = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, text: string) => AsyncStorage.setItem(key, text),
  delete: (key: string) => AsyncStorage.removeItem(key),
  // Reads the keys first and then their texts. A key that is removed in between comes back with
  // `null`.
  getAll: async () => AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
  clear: () => AsyncStorage.clear(),
};

/** Android writes each text atomically, so credentials are never stored incompletely. */
export const secrets: DeviceStorage = {
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text),
  delete: (key) => deleteItemAsync(key),
};
