/*
 * Tests the titles of sessions and how the session store copes with answers that fail or arrive
 * late. The store tests run against a test server whose answers can be held, delayed, replaced or
 * made to fail, and `tick()` lets pending work go on.
 */
import type { SessionContext, SessionRecord } from "api";
import { expect, it } from "vitest";
import { createTestRoot } from "../testing";
import { getSessionTitle } from ".";

// Covers missing parts: the iOS case has neither name nor version and keeps only "Ios". In the web
// case the browser has no name, so its version "1" disappears, and `device_name` isn't used.
it.each<[SessionContext, string]>([
  [{ platform: "ANDROID", device_name: "Pixel 7", platform_version: "14" }, "Pixel 7, Android 14"],
  [{ platform: "IOS", device_name: "", platform_version: "" }, "Ios"],
  [
    { platform: "CHROME", browser: "Chrome", browser_version: "120", browser_os: "Windows" },
    "Chrome 120, Windows",
  ],
  [{ platform: "WEB", browser: "", browser_version: "1", browser_os: "macOS", device_name: "Mac" }, "macOS"],
  [{ platform: "UNKNOWN", platform_version: "1" }, ""],
])("describes the session %j as %j", (device_info, title) => {
  expect(getSessionTitle({ device_info })).toBe(title);
});

it("removes a session from the list immediately, and restores it if the server can't end the session", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("demo");
  const store = root.activeSessionsStore;
  // Before the first load both are undefined, which differs from an empty list.
  expect([store.current, store.other]).toEqual([undefined, undefined]);
  await store.refresh();
  expect(store.current).toMatchObject({ title: "Test phone, Android 15", hasActiveConnection: true });
  const titles = ["iPhone 15, Ios 17.3", "Firefox 123, Linux", "Pixel 8, Android 14"];
  const getTitles = () => store.other?.map(({ title }) => title);
  expect(getTitles()).toEqual(titles);

  const [first, second] = store.other ?? [];
  // Keeps a list request open while the session is deleted. Its answer must not bring the session
  // back after `release()`.
  const release = server.hold("sessions.list");
  const refresh = store.refresh();
  await tick(0);
  store.delete(first?.id ?? "");
  expect(getTitles()).toEqual(titles.slice(1));
  release();
  await refresh;
  expect(getTitles()).toEqual(titles.slice(1));
  await tick(0);
  // Now the server refuses. The session disappears at first, and returns with the error message
  // once the list has been loaded again.
  server.failNext("sessions.delete");
  store.delete(second?.id ?? "");
  expect(getTitles()).toEqual(titles.slice(2));
  expect(root.flashMessage.getMessages()).toEqual([]);
  await tick(0);
  expect(getTitles()).toEqual(titles.slice(1));
  expect(root.flashMessage.getMessages()).toMatchObject([{ variant: "danger" }]);
  // A failed load keeps the list that is there.
  server.failNext("sessions.list");
  await store.refresh();
  expect(getTitles()).toEqual(titles.slice(1));
});

it("lists the newest session first, and a session without a time last", async () => {
  const { root } = await createTestRoot();
  const store = root.activeSessionsStore;
  // The ids equal the times, so the expected order is easy to read. The input is unsorted, and the
  // empty time counts as zero, which puts it last.
  store.sessions = ["2025-01-01", "", "2025-01-03", "2025-01-02"].map(
    (created_at) => ({ id: created_at, created_at, device_info: {} }) as SessionRecord,
  );
  expect(store.other?.map(({ id }) => id)).toEqual(["2025-01-03", "2025-01-02", "2025-01-01", ""]);
});

it("ignores an outdated session list that arrives after a newer one", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("demo");
  const store = root.activeSessionsStore;
  await store.refresh();
  const [ended, ...others] = store.other ?? [];
  server.fault({ target: "sessions.list", kind: "delay", ms: 500 });
  void store.refresh();
  await tick(0);
  // Simulate a user who signs out on the other device.
  await root.tovrinWalletJsonRpcClient.call("sessions.delete", { session_id: ended?.id ?? "" });
  await store.refresh();
  // Lets the delayed first answer arrive after the newer list. The store has to ignore it.
  await tick(500);
  expect(store.other).toEqual(others);
});

it("removes an ended session even if an outdated list brings it back for a moment", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("demo");
  const store = root.activeSessionsStore;
  await store.refresh();
  const [ended, ...others] = store.other ?? [];
  // The server answers with the list from before the deletion, which still contains the ended
  // session.
  server.fault({ target: "sessions.list", kind: "answer", answer: store.sessions });
  store.delete(ended?.id ?? "");
  await store.refresh();
  // Lets `delete()` finish. It loads the list once more after the server has ended the session,
  // and this removes the session for good.
  await tick(0);
  expect(store.other).toEqual(others);
});
