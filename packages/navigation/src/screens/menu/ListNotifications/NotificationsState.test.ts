/*
 * Tests how the notifications state joins pages, when it stops asking for more, and what survives
 * a failed refresh or a change of language. The tests queue server answers, open a feed whose
 * first refresh takes the first answer, and then check the listed items and the recorded requests.
 */
import type { LogItem } from "api";
import { createTestRoot } from "core/testing";
import { when } from "mobx";
import { expect, it } from "vitest";
import { NotificationsState } from "./NotificationsState";

/**
 * A higher id gives an earlier time, so ascending ids match the newest-first order that the state
 * requests.
 */
const getTime = (id: number) => new Date(Date.UTC(2025, 0) - id).toISOString();

/**
 * Both ends are included: `createRecords(21, 40)` returns 20 records.
 */
function createRecords(first: number, last: number, texts: Partial<LogItem> = {}): LogItem[] {
  return Array.from({ length: last - first + 1 }, (_, index) => ({
    id: String(first + index),
    group_id: "auth",
    message_id: "",
    title_i18n: {},
    body_i18n: {},
    timestamp: getTime(first + index),
    ...texts,
  }));
}

async function openFeed(...pages: { items: LogItem[]; total: number }[]) {
  const { root, server, signIn } = await createTestRoot();
  await signIn("empty");
  for (const answer of pages) {
    server.fault({ target: "logs.find", kind: "answer", answer });
  }
  const state = new NotificationsState(root);
  await state.refresh();
  return {
    root,
    server,
    state,
    getIds: () => state.getNotificationItems()?.map(({ id }) => Number(id)),
    getBounds: () =>
      server.calls("logs.find").map(({ params }) => (params as { to_datetime?: string }).to_datetime),
  };
}

// The triples hold the first id, the last id and the total from the first id to the oldest. In the
// second case, the page from 20 to 39 repeats id 20, so 19 are added and the total stays 20 + 26 -
// 1 = 45.
it.each([
  ["starts after the last notification", [21, 40, 25], [41, 45, 5]],
  ["starts with the last notification again", [20, 39, 26], [39, 45, 7]],
])("lists each notification only once if the next page %s", async (_, second, third) => {
  const pages = [[1, 20, 45], second, third].map(([first = 0, last = 0, total = 0]) => ({
    items: createRecords(first, last),
    total,
  }));
  const { state, getIds, getBounds } = await openFeed(...pages);
  // The first call sets the loading flag before it waits for the server, so the other two send no
  // request.
  await Promise.all([state.onEndReached(), state.refresh(), state.onEndReached()]);
  await state.onEndReached();
  await state.onEndReached();
  expect(getIds()).toEqual(createRecords(1, 45).map(({ id }) => Number(id)));
  expect(getBounds()).toEqual([undefined, getTime(20), getTime(second[1] ?? 0)]);
});

it("requests no further pages if a page contains no new notifications", async () => {
  const repeating = await openFeed(
    { items: createRecords(1, 20), total: 45 },
    { items: createRecords(1, 20), total: 25 },
  );
  // This page adds nothing, so the state lowers its total from 45 to 20. The next call finds 20 of
  // 20 listed and sends nothing.
  await repeating.state.onEndReached();
  await repeating.state.onEndReached();
  expect([repeating.getIds()?.length, repeating.getBounds().length]).toEqual([20, 2]);
  const empty = await openFeed({ items: [], total: 0 });
  await empty.state.onEndReached();
  expect([empty.getIds(), empty.getBounds().length]).toEqual([[], 1]);
});

it("keeps the notifications if a refresh fails, and translates them when the language changes", async () => {
  const { root, server, state, getBounds } = await openFeed({
    items: createRecords(1, 1, {
      title_i18n: { en: "Sign-in", de: "Anmeldung" },
      body_i18n: { en: "Laptop" },
    }),
    total: 1,
  });
  server.failNext("logs.find");
  await state.refresh();
  expect(state.getNotificationItems()).toMatchObject([{ title: "Sign-in", body: "Laptop" }]);
  root.userPreferenceState.setLanguageCode("de");
  await when(() => root.userPreferenceState.languageCode === "de");
  expect(state.getNotificationItems()).toMatchObject([{ title: "Anmeldung", body: "Laptop" }]);
  // The first load and the failed refresh make two requests. The new language only recomputes the
  // texts from the stored page.
  expect(getBounds()).toHaveLength(2);
});
