/*
 * Checks when `UpdateAppStoreImpl` suggests an update, what it stores about the suggestion, and
 * what it does if the update can't be started.
 */
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { UpdateAppStoreImpl } from "./UpdateAppStore";

const WEEK = 7 * 24 * 60 * 60 * 1000;

// The number in a record is an age relative to now. With `1 - WEEK`, the last suggestion is one
// millisecond short of a week old. With `-WEEK`, the week is just over.
it.each([
  ["suggests an update if the app has never suggested one", undefined, true],
  ["never suggests an update twice in the same version", "1.2.3|0", false],
  ["doesn't suggest another update within a week", `1.2.2|${1 - WEEK}`, false],
  ["suggests another update a week after the last suggestion", `1.2.2|${-WEEK}`, true],
  ["suggests an update if the record of the last suggestion is damaged", "?", true],
])("%s", async (_, record, isAsked) => {
  const { root, device, tick } = await createTestRoot();
  // Turns the age into a point in time. A 0 stays 0, which is long ago, so only the version can
  // prevent that suggestion. The damaged record has no number and stays as it is.
  const stored = record?.replace(/-?\d+$/, (age) => String(age === "0" ? 0 : Date.now() + Number(age)));
  if (stored !== undefined) {
    device.preferences.texts.set("checkVersion", stored);
  }
  const store = new UpdateAppStoreImpl(root);
  const read = () => [store.shouldShowUpdateAppView, device.preferences.texts.get("checkVersion")];
  await store.checkAppVersion();
  device.updates.isUpdateNeeded = () => Promise.reject(new Error("No store"));
  await store.checkAppVersion();
  expect(read()).toEqual([false, stored]);
  device.updates.isUpdateNeeded = async () => true;
  // This can't be awaited: if the prompt opens, the promise stays pending until the prompt is
  // closed.
  void store.checkAppVersion();
  await tick(0);
  expect(read()).toEqual([isAsked, isAsked ? `1.2.3|${Date.now()}` : stored]);
});

it("opens the app's store page if the update can't be started", async () => {
  const { root, device } = await createTestRoot();
  device.updates.start = () => Promise.reject(new Error("Refused"));
  await new UpdateAppStoreImpl(root).updateApp();
  expect(device.openedUrls).toHaveLength(1);
});
