import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { UpdateAppStoreImpl } from "./UpdateAppStore";

const WEEK = 7 * 24 * 60 * 60 * 1000;

it.each([
  ["not suggested yet", undefined, true],
  ["already suggested in this version", "1.2.3|0", false],
  ["suggested in the previous version, less than a week ago", `1.2.2|${1 - WEEK}`, false],
  ["suggested in the previous version, a week ago", `1.2.2|${-WEEK}`, true],
  ["damaged record", "?", true],
])("decides whether to suggest an update: %s (record: %s, suggests it: %s)", async (_, record, isAsked) => {
  const { root, device, tick } = await createTestRoot();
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
  void store.checkAppVersion();
  await tick(0);
  expect(read()).toEqual([isAsked, isAsked ? `1.2.3|${Date.now()}` : stored]);
});

it("opens the store page if the update can't be started", async () => {
  const { root, device } = await createTestRoot();
  device.updates.start = () => Promise.reject(new Error("Refused"));
  await new UpdateAppStoreImpl(root).updateApp();
  expect(device.openedUrls).toHaveLength(1);
});
