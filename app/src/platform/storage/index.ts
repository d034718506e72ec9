import type { Device, ErrorRepositoryImpl } from "common";
import { DeviceKeyValueStore } from "core";
import { preferences, secrets } from "./deviceStorages";

interface Root {
  readonly errorRepository: ErrorRepositoryImpl;
}

export class MobileKeyValueStoreImpl extends DeviceKeyValueStore {
  constructor(root: Root) {
    super(root, preferences);
  }
}

export class MobileSecureKeyValueStoreImpl extends DeviceKeyValueStore {
  constructor(root: Root) {
    super(root, secrets);
  }
}

/** For what exists before the root. */
export const storage: Device["storage"] = {
  get: async (key) => (await preferences.get(key)) ?? undefined,
  set: async (key, text) => preferences.set(key, text),
};
