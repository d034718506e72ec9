/*
 * Tests the browser's sign-in with fake timers and a fake window. `open` starts a sign-in and
 * returns its answer, together with functions that close the window and send messages from it.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { openServerSignInPage } from "./index.web";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function open() {
  const page = { closed: false } as Window;
  const openWindow = vi.spyOn(window, "open").mockReturnValue(page);
  const root = { configuration: { values: { tovrinWalletRestApiUrl: "https://server.example/" } } };
  const answer = openServerSignInPage(root, "google");
  // The state is random, so read it from the URL that was opened. A message only counts if it
  // repeats this state.
  const state = new URL(String(openWindow.mock.lastCall?.[0])).searchParams.get("state");
  return {
    answer,
    close: () => Object.assign(page, { closed: true }),
    send: (data: object) => {
      // `data` is spread last, so a test can replace the right state with a wrong one.
      const message = new MessageEvent("message", { data: { state, ...data } });
      Object.defineProperty(message, "source", { value: page });
      window.dispatchEvent(message);
    },
  };
}

it("accepts a sign-in page's answer that arrives shortly after the page was closed", async () => {
  const { answer, close, send } = open();
  close();
  // The check at 300 ms notices that the window is closed, but only the next one, at 600 ms, would
  // end the sign-in.
  vi.advanceTimersByTime(300);
  send({ id_token: "forged", state: "other" });
  send({ id_token: "abc" });
  expect(await answer).toEqual({ type: "success", idToken: "abc" });
});

it("ends the sign-in if the user closes the sign-in page without signing in", async () => {
  const { answer, close } = open();
  close();
  vi.advanceTimersByTime(600);
  expect(await answer).toEqual({ type: "dismiss" });
});
