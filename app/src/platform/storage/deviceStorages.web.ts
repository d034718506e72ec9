import { browserStorage, type DeviceStorage } from "core";

const SECRET = "secret.";

export const preferences = {
  ...browserStorage,
  getAll: async () => Object.entries<string>(localStorage).filter(([key]) => !key.startsWith(SECRET)),
  async clear() {
    for (const [key] of await preferences.getAll()) {
      localStorage.removeItem(key);
    }
  },
};

/** Browsers don't encrypt this storage. That is fine for trying out the app, but not for real money. */
export const secrets: DeviceStorage = {
  get: (key) => browserStorage.get(SECRET + key),
  set: (key, text) => browserStorage.set(SECRET + key, text),
  delete: (key) => browserStorage.delete(SECRET + key),
};
