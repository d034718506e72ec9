/*
 * Connects the device's storages to core's `DeviceKeyValueStore`, with one class for preferences
 * and one for secrets. Only the preferences can be listed and cleared as a whole.
 */
import { type Device, type Either, type ErrorRepositoryImpl, wrap } from "common";
import { DeviceKeyValueStore, type PreferenceStore } from "core";
import { preferences, secrets } from "./deviceStorages";

export { secrets };

interface Root {
  readonly errorRepository: ErrorRepositoryImpl;
}

export class MobileKeyValueStoreImpl extends DeviceKeyValueStore implements PreferenceStore {
  constructor(root: Root) {
    super(root, preferences);
  }

  getAll(): Promise<Either<Record<string, string>>> {
    // A text can be `null` if its key was removed during the reading. It becomes an empty string,
    // because the result only holds strings.
    return wrap(async () =>
      Object.fromEntries((await preferences.getAll()).map(([key, text]) => [key, text ?? ""])),
    );
  }

  clear(): Promise<Either> {
    return wrap(() => preferences.clear());
  }
}

export class MobileSecureKeyValueStoreImpl extends DeviceKeyValueStore {
  constructor(root: Root) {
    super(root, secrets);
  }
}

/** For code that runs before the composition root exists. */
export const storage: Device["storage"] = {
  // AsyncStorage returns `null` for a missing key, but callers get `undefined`.
  get: async (key) => (await preferences.get(key)) ?? undefined,
  set: async (key, text) => preferences.set(key, text),
};
