/*
 * Tests the short messages by what the page contains after they were shown, timed out, closed or
 * pressed, while the first test covers the height helpers alone. `renderMessages` mounts the list
 * with a test root. The tests then move the clock with `tick`, and the app to the background and
 * back with `leave` and `returnToApp`. These changes run inside `act`, so React has applied them
 * before the page is read.
 */
import { createTestRoot } from "core/testing";
import { act } from "react";
import { Linking } from "react-native";
import { expect, it, vi } from "vitest";
import { renderWithRoot, SimulatedSafeArea } from "../../testing";
import { FlashMessageInstance } from ".";
import { addMessageHeight, getMessageOffset, type MessageHeight } from "./messageHeights";

async function renderMessages() {
  const test = await createTestRoot();
  const { page } = renderWithRoot(
    test.root,
    <SimulatedSafeArea>
      <FlashMessageInstance />
    </SimulatedSafeArea>,
  );
  return {
    ...test,
    show: (...[message]: Parameters<typeof test.root.flashMessage.showMessage>) =>
      act(() => test.root.flashMessage.showMessage(message)),
    // Queries the page anew, so call it again after a change.
    getMessages: () => [...page.querySelectorAll<HTMLElement>('[data-testid="toast-message"]')],
  };
}

it("shows the newest message at the top, and older messages below it", () => {
  let heights: readonly MessageHeight[] = [];
  for (const measured of [
    { id: 1, height: 50 },
    { id: 2, height: 70.4 },
    { id: 1, height: 90 },
    { id: 3, height: 30 },
  ]) {
    // The second height of message 1 is ignored, so the list ends as 30, 70.4 and 50 for the
    // messages 3, 2 and 1.
    heights = addMessageHeight(heights, measured);
  }
  // Message 2 starts at 30 + 10 = 40, and message 1 at 40 + 70.4 + 10, rounded to 120. Message 4
  // has no height yet, so it goes below the others, at 120 + 50 + 10 = 180.
  expect([3, 2, 1, 4].map((id) => getMessageOffset(id, heights))).toEqual([0, 40, 120, 180]);
});

it("removes a message after its timeout, even if other messages appear in the meantime", async () => {
  const { show, getMessages, tick } = await renderMessages();
  show({ title: "error.cantFindNetwork", timeout: 2000 });
  await act(() => tick(1500));
  show({ title: "Copied" });
  // The first title is a translation key and the second a plain text. `trim` removes the space
  // that follows a title.
  expect(getMessages().map((message) => message.textContent?.trim())).toEqual([
    "Add the coins on this network to your wallet.",
    "Copied",
  ]);
  await act(() => tick(500));
  expect(getMessages().map((message) => message.textContent?.trim())).toEqual(["Copied"]);
  act(() => getMessages()[0]?.querySelector<HTMLElement>("[aria-label=Close]")?.click());
  expect(getMessages()).toEqual([]);
});

it("doesn't start the timeout of a message while the app is in the background", async () => {
  const { show, getMessages, tick, leave, returnToApp } = await renderMessages();
  act(leave);
  // The message isn't mounted in the background, so its timer starts at the return. The 9000 ms
  // before that don't count, and it disappears 1500 + 500 = 2000 ms after it.
  show({ title: "Copied", timeout: 2000 });
  await act(() => tick(9000));
  act(returnToApp);
  await act(() => tick(1500));
  expect(getMessages()).toHaveLength(1);
  await act(() => tick(500));
  expect(getMessages()).toEqual([]);
});

// A message counts as read after a fifth of its timeout. For 15,000 ms that is 3000 ms, which lies
// between the 1000 and 4000 tried here. For 2500 ms it is 500 ms, so 600 is enough.
it.each([
  [
    "shows a payment's result again if the user left the app right after the result appeared",
    15_000,
    1000,
    1,
  ],
  ["doesn't show a payment's result again if the user had time to read it", 15_000, 4000, 0],
  ["doesn't show a short message again if the user saw it for half a second", 2500, 600, 0],
])("%s", async (_, timeout, shownFor, repetitions) => {
  const { show, getMessages, tick, leave, returnToApp } = await renderMessages();
  show({ title: "Sent", timeout });
  await act(() => tick(shownFor));
  act(leave);
  await act(() => tick(60_000));
  act(returnToApp);
  // A repeated message gets its full timeout again, so it must still be there one millisecond
  // before the end.
  await act(() => tick(timeout - 1));
  expect(getMessages()).toHaveLength(repetitions);
});

it.each([
  ["https://news.example", 1],
  ["http://news.example", 1],
  ["mailto:help@news.example", 1],
  ["com.tovrinwallet://docs", 1],
  ["javascript:alert(1)", 0],
  ["intent://scan", 0],
])("opens the link of a message only if the link is safe: %s", async (link, times) => {
  // The rejection also checks that `openMessageLink` catches it, because Vitest fails a run with
  // unhandled rejections.
  const openURL = vi.spyOn(Linking, "openURL").mockRejectedValue(new Error("No browser"));
  const onPress = vi.fn();
  const { show, getMessages } = await renderMessages();
  show({ title: "News", link, onPress });
  act(() => getMessages()[0]?.querySelector<HTMLElement>("[data-press]")?.click());
  expect(openURL).toHaveBeenCalledTimes(times);
  // The callback runs even if the link is ignored, and the press doesn't dismiss the message.
  expect(onPress).toHaveBeenCalledOnce();
  expect(getMessages()).toHaveLength(1);
  openURL.mockRestore();
});
