/*
 * Tests `secrets` against a simulated encrypted storage, whose key can break and whose space can
 * run out. The tests control it through `phone`, which they all share, so texts and settings carry
 * over from one test to the next.
 */
import { wrap } from "common";
import { SHOW_AUTH_ERROR, WELCOME } from "core";
import { createTestRoot } from "core/testing";
import { expect, it, vi } from "vitest";
import { secrets } from "./deviceStorages.ts";

// `deviceStorages.ts` also imports this module, but only for `preferences`, so an empty object is
// enough here.
vi.mock("@react-native-async-storage/async-storage", () => ({ default: {} }));

/**
 * The encrypted storage of the simulated phone, whether its first encryption key has become unusable, and how long a
 * text can be.
 */
const phone = vi.hoisted(() => ({
  texts: new Map<string, string>(),
  isKeyBroken: false,
  maxLength: Number.POSITIVE_INFINITY,
}));
vi.mock("expo-secure-store", () => {
  const { texts } = phone;
  // A different `keychainService` stands for a different encryption key, and only one of these can
  // break.
  const use = (key: string) => {
    if (phone.isKeyBroken && key === "") {
      throw new Error("Keystore operation failed");
    }
  };
  return {
    async getItemAsync(name: string, { keychainService = "" } = {}) {
      // The key is only needed to decrypt a text that exists. Reading a missing name therefore
      // returns `null` even if the key is broken.
      const text = texts.get(keychainService + name);
      if (text !== undefined) {
        use(keychainService);
      }
      return text ?? null;
    },
    async setItemAsync(name: string, text: string, { keychainService = "" } = {}) {
      use(keychainService);
      // Check the length before changing the map, so that a failed write leaves the old text in
      // place.
      if (text.length > phone.maxLength) {
        throw new Error("Not enough space");
      }
      texts.set(keychainService + name, text);
    },
    async deleteItemAsync(name: string, { keychainService = "" } = {}) {
      // Deleting needs no key, so it also works for texts that can't be decrypted any more.
      texts.delete(keychainService + name);
    },
  };
});

it("keeps the old text if there is no space for a new one", async () => {
  await secrets.set("credentials", "old");
  // "old" has three characters and still fits, but "newer" has five and is refused.
  phone.maxLength = 3;
  await expect(secrets.set("credentials", "newer")).rejects.toThrow("Not enough space");
  expect(await secrets.get("credentials")).toBe("old");
  phone.maxLength = Number.POSITIVE_INFINITY;
});

it("lets the user sign in again after the phone's encryption key has become unusable", async () => {
  const { device, signIn, restart } = await createTestRoot();
  // Connect the simulated device to the tested storage. It expects `undefined` for a missing text,
  // not `null`.
  device.secrets.get = (name) => wrap(async () => (await secrets.get(name)) ?? undefined);
  device.secrets.set = (name, text) => wrap(async () => secrets.set(name, text));
  device.secrets.delete = (name) => wrap(async () => secrets.delete(name));
  await signIn("life");

  phone.isKeyBroken = true;
  const second = await restart();
  await second.tick(0);
  expect(second.root.authNavigationHelper.route?.kind).toBe(SHOW_AUTH_ERROR);
  await second.root.authClient.signOut({ local: true });
  await second.signIn("life");

  const third = await second.restart();
  await third.connect();
  await third.root.authClient.signOut({ local: true });
  const fourth = await third.restart();
  await fourth.tick(0);
  expect(fourth.root.authNavigationHelper.route?.kind).toBe(WELCOME);
});

it("reads the new text if the app was closed before it could delete the old one", async () => {
  phone.isKeyBroken = true;
  await secrets.set("credentials", "new");
  // Write to the map directly, because `setItemAsync` would throw for the broken key.
  phone.texts.set("credentials", "old");
  expect(await secrets.get("credentials")).toBe("new");
});
