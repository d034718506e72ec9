import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { SessionHistoryBindingState } from "./SessionHistoryBindingState";

const METHOD = "sessions.history.pagination";

async function openHistory(signIns: number) {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("empty");
  const addSignIns = (count: number) => {
    for (let index = 0; index < count; index += 1) {
      server.tokens({ account: "empty", device_id: "phone-2" });
    }
  };
  addSignIns(signIns - 1);
  const state = new SessionHistoryBindingState(root);
  return {
    server,
    state,
    tick,
    addSignIns,
    countRows: () => new Set(state.sessionHistory?.map(({ id }) => id)).size,
    countCalls: () => server.calls(METHOD).length,
  };
}

it("loads each page of the session history only once", async () => {
  const { server, state, countRows, countCalls } = await openHistory(75);
  await state.onEndReached();
  expect([state.sessionHistory, countCalls()]).toEqual([undefined, 0]);
  await state.refresh();
  expect(countRows()).toBe(50);
  server.failNext(METHOD);
  expect([await state.onEndReached(), countRows()]).toEqual([false, 50]);
  expect(await Promise.all([state.onEndReached(), state.onEndReached()])).toEqual([true, false]);
  expect(countRows()).toBe(70);
  await state.onEndReached();
  await state.onEndReached();
  await state.onEndReached();
  expect([countRows(), countCalls()]).toEqual([75, 5]);
});

it("ignores a page that was requested before the list was refreshed", async () => {
  const { server, state, tick, addSignIns, countRows } = await openHistory(75);
  await state.refresh();
  server.fault({ target: METHOD, kind: "delay", ms: 1000 });
  const late = state.onEndReached();
  await tick(0);
  addSignIns(10);
  await state.refresh();
  expect(countRows()).toBe(50);
  await state.onEndReached();
  expect(countRows()).toBe(70);
  const rows = state.sessionHistory;
  await tick(1000);
  await late;
  expect(state.sessionHistory).toEqual(rows);
});

it("keeps the newest list if the answer to an older request arrives afterwards", async () => {
  const { server, state, tick, addSignIns, countRows } = await openHistory(1);
  server.fault({ target: METHOD, kind: "delay", ms: 1000 });
  const late = state.refresh();
  await tick(0);
  addSignIns(1);
  await state.refresh();
  await tick(1000);
  await late;
  expect(countRows()).toBe(2);
});
