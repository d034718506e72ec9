/*
 * Follows one key through successful, cancelled and failed operations, on top of a store that
 * keeps texts in memory. The steps depend on each other: the value that is stored first must
 * survive until the test overwrites its text directly.
 */
import {
  CANCELLATION_ERROR,
  ErrorRepositoryImpl,
  JsonImpl,
  KEY_VALUE_STORE_SET_ERROR,
  success,
} from "common";
import { expect, it } from "vitest";
import { TestKeyValueStore } from "../testing";
import { JsonKeyValueStoreImpl } from ".";

const errorRepository = new ErrorRepositoryImpl();
const json = new JsonImpl({ errorRepository });

it("keeps the stored value if an operation fails or is cancelled", async () => {
  const texts = new TestKeyValueStore();
  const store = new JsonKeyValueStoreImpl({ errorRepository, json }, texts);
  expect(await store.get("key")).toEqual(success());
  await store.set("key", { a: [1, null] });
  expect(await store.get("key")).toEqual(success({ a: [1, null] }));

  // The signal is aborted before any operation starts, and its reason comes back as `raw`.
  const signal = AbortSignal.abort("left");
  const cancelled = { success: false, left: { kind: CANCELLATION_ERROR, raw: "left" } };
  expect(await store.get("key", { signal })).toEqual(cancelled);
  expect(await store.set("key", 1, { signal })).toEqual(cancelled);
  expect(await store.delete("key", { signal })).toEqual(cancelled);
  // `undefined` has no JSON text, so this fails before it reaches the store.
  expect(await store.set("key", undefined)).toMatchObject({ success: false });
  texts.failure = { kind: KEY_VALUE_STORE_SET_ERROR };
  expect(await store.set("key", 1)).toEqual({ success: false, left: texts.failure });
  texts.failure = undefined;
  expect(await store.get("key")).toEqual(success({ a: [1, null] }));

  // Bypasses `set`, which only writes valid JSON.
  texts.texts.set("key", "{broken");
  expect(await store.get("key")).toMatchObject({ success: false });
  // Deleting doesn't parse the text, so it also removes a broken one.
  await store.delete("key");
  expect(await store.get("key")).toEqual(success());
});
