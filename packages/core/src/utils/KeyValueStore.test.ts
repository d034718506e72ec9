/*
 * Checks that a failing device storage surfaces as an error value, not as a rejected promise.
 */
import {
  ErrorRepositoryImpl,
  KEY_VALUE_STORE_DELETE_ERROR,
  KEY_VALUE_STORE_GET_ERROR,
  KEY_VALUE_STORE_SET_ERROR,
} from "common";
import { expect, it } from "vitest";
import { DeviceKeyValueStore } from ".";

it("says what the device could not do", async () => {
  const raw = new Error("broken");
  const fail = () => Promise.reject(raw);
  const storage = { get: fail, set: fail, delete: fail };
  const store = new DeviceKeyValueStore({ errorRepository: new ErrorRepositoryImpl() }, storage);
  // Each operation reports its own kind, with the storage's error kept in raw. A rejection that
  // escaped would fail the test at its await.
  expect([await store.get("a"), await store.set("a", ""), await store.delete("a")]).toEqual(
    [KEY_VALUE_STORE_GET_ERROR, KEY_VALUE_STORE_SET_ERROR, KEY_VALUE_STORE_DELETE_ERROR].map((kind) => ({
      success: false,
      left: { kind, raw },
    })),
  );
});
