/*
 * Checks that the store turns rejected storage operations into error values, and that texts
 * survive a round trip through the browser's storage. The first test uses a storage that always
 * fails, the second one the real `browserStorage`.
 */
import {
  ErrorRepositoryImpl,
  KEY_VALUE_STORE_DELETE_ERROR,
  KEY_VALUE_STORE_GET_ERROR,
  KEY_VALUE_STORE_SET_ERROR,
} from "common";
import { expect, it } from "vitest";
import { browserStorage, DeviceKeyValueStore } from ".";

it("returns an error that names the failed storage operation", async () => {
  const raw = new Error("broken");
  // One function can replace all three operations, because it ignores its arguments and rejects
  // with the same error, which must come back as `raw`.
  const fail = () => Promise.reject(raw);
  const storage = { get: fail, set: fail, delete: fail };
  const store = new DeviceKeyValueStore({ errorRepository: new ErrorRepositoryImpl() }, storage);
  expect([await store.get("a"), await store.set("a", ""), await store.delete("a")]).toEqual(
    [KEY_VALUE_STORE_GET_ERROR, KEY_VALUE_STORE_SET_ERROR, KEY_VALUE_STORE_DELETE_ERROR].map((kind) => ({
      success: false,
      left: { kind, raw },
    })),
  );
});

it("stores texts in the browser", async () => {
  const store = new DeviceKeyValueStore({ errorRepository: new ErrorRepositoryImpl() }, browserStorage);
  await store.set("a", "1");
  expect(await store.get("a")).toEqual({ success: true, right: "1" });
  await store.delete("a");
  // `localStorage` returns `null` for a missing key, but callers of the store must get
  // `undefined`.
  expect(await store.get("a")).toEqual({ success: true, right: undefined });
});
