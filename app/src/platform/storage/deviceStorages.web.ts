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

/** Browsers encrypt nothing for a page: good enough to try the app, not for a user's money. */
export const secrets: DeviceStorage = {
  get: (key) => browserStorage.get(SECRET + key),
  set: (key, text) => browserStorage.set(SECRET + key, text),
  delete: (key) => browserStorage.delete(SECRET + key),
};
