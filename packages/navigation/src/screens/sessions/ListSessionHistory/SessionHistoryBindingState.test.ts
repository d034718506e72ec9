/*
 * Checks how the history state pages through 75 sign-ins, including a failed and an overlapping
 * load.
 */
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { SessionHistoryBindingState } from "./SessionHistoryBindingState";

const METHOD = "sessions.history.pagination";

it("loads each page of the session history only once", async () => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("empty");
  for (let signIns = 1; signIns < 75; signIns += 1) {
    server.tokens({ account: "empty", device_id: "phone-2" });
  }
  const state = new SessionHistoryBindingState(root);
  const countRows = () => new Set(state.sessionHistory?.map(({ id }) => id)).size;
  const countCalls = () => server.calls(METHOD).length;
  await state.onEndReached();
  expect([state.sessionHistory, countCalls()]).toEqual([undefined, 0]);
  await state.refresh();
  expect(countRows()).toBe(50);
  server.failNext(METHOD);
  expect([await state.onEndReached(), countRows()]).toEqual([false, 50]);
  // Both calls start before either has finished, so the second finds one pending and returns
  // `false`.
  expect(await Promise.all([state.onEndReached(), state.onEndReached()])).toEqual([true, false]);
  expect(countRows()).toBe(70);
  await state.onEndReached();
  await state.onEndReached();
  await state.onEndReached();
  // The five calls are the refresh, the failed one, and those that return 20, 5 and 0 rows. The
  // page of 5 still reports a total of 5, so only the empty page stops the loading.
  expect([countRows(), countCalls()]).toEqual([75, 5]);
});
