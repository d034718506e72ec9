/*
 * Tests the rating prompt and the feedback form against a test root with a fake server, network
 * and clock. The prompt tests share `openPrompt`, which signs in, subscribes the state and records
 * what it does. They then change the rating, move time with `tick` and compare the outcome as a
 * whole, so an extra action fails them too.
 */
import { createTestRoot } from "core/testing";
import { autorun, observable, runInAction } from "mobx";
import { expect, it, onTestFinished } from "vitest";
import { FeedbackModalBindingState } from "./PromptFeedback/FeedbackModalBindingState";
import { RateModalBindingStateImpl } from "./PromptRate/RateModalBindingState";

async function openPrompt() {
  const app = await createTestRoot();
  await app.signIn();
  const isFocused = observable.box(true);
  // Holds "closed" when the prompt closes, or the rating as a number when the feedback form is
  // requested, in the order of the calls.
  const actions: unknown[] = [];
  const state = new RateModalBindingStateImpl(app.root, {
    getIsFocused: () => isFocused.get(),
    close: () => actions.push("closed"),
    promptFeedback: (rating) => actions.push(rating),
  });
  const end = state.subscribe();
  onTestFinished(end);
  return {
    ...app,
    state,
    end,
    focus: (value: boolean) => runInAction(() => isFocused.set(value)),
    // Calls without a rating in `meta` are filtered out, so `reported` lists just the ratings that
    // reached the server.
    getOutcome: () => ({
      actions,
      stores: app.device.openedUrls.length,
      reported: app.server
        .calls()
        .map(({ params }) => (params as { meta?: { rating?: number } }).meta?.rating)
        .filter((rating) => rating !== undefined),
    }),
  };
}

it.each([
  ["after the countdown", []],
  ["if the user presses the button", [1000]],
  ["if the user presses the button twice", [1000, 0]],
  ["if the user presses the button just before the countdown ends", [6000]],
])("opens the app store once and closes the prompt %s", async (_, pauses) => {
  const { state, tick, getOutcome } = await openPrompt();
  state.changeRating(4);
  state.changeRating(5);
  // `openStore` isn't awaited, so with the pauses 1000 and 0 the second press can arrive while the
  // first is still being handled.
  for (const pause of pauses) {
    await tick(pause);
    void state.openStore();
  }
  await tick(20_000);
  // The rating went from 4 to 5, but the first choice is the one reported.
  expect(getOutcome()).toEqual({ actions: ["closed"], stores: 1, reported: [4] });
});

it.each(["screen", "app"])(
  "restarts the countdown that opens the app store if another %s covers the prompt",
  async (cover) => {
    const { state, focus, leave, returnToApp, end, tick, getOutcome } = await openPrompt();
    const [leavePrompt, returnToPrompt] =
      cover === "screen" ? [() => focus(false), () => focus(true)] : [leave, returnToApp];
    const seconds: unknown[] = [];
    // Read the countdown with a delay, because views also render a little later.
    onTestFinished(autorun(() => seconds.push(state.secondsLeft), { delay: 10 }));
    state.changeRating(5);
    await tick(2000);
    leavePrompt();
    await tick(10_000);
    returnToPrompt();
    await tick(5900);
    // The `Set` drops repeated samples and keeps their order, so the last ones must run from 6
    // down to 0, although 2 seconds had passed before the prompt was covered.
    expect([...new Set(seconds.slice(-12))]).toEqual([6, 5, 4, 3, 2, 1, 0]);
    // Ending the subscription this late must still stop the store from opening.
    end();
    await tick(10_000);
    expect(getOutcome()).toMatchObject({ actions: [], stores: 0 });
  },
);

it("opens the feedback form instead of the app store if the user lowers their rating", async () => {
  const { state, network, connect, tick, getOutcome } = await openPrompt();
  network.disconnect();
  await tick(0);
  // Chosen while offline, this rating must be reported after the connection returns. The later 3
  // isn't reported, but decides that the feedback form opens.
  state.changeRating(5);
  await connect();
  state.changeRating(3);
  await tick(20_000);
  expect(getOutcome()).toEqual({ actions: [3], stores: 0, reported: [5] });
});

it("sends feedback with the e-mail address that the user has typed, even if their account changes", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("demo");
  const state = new FeedbackModalBindingState(root);
  expect(state.email).toBe("demo@example.com");
  state.setEmail("ada@");
  // Array items are evaluated in order, so the error flag is read after `submit` has refused the
  // incomplete address.
  expect([await state.submit(2), state.emailErrorShown]).toEqual([undefined, true]);
  state.setEmail(" ada@example.com ");
  // The account changes after the user has typed, and must not overwrite the address. The spaces
  // around it are gone from the request.
  server.account({ account: "demo", patch: { name: "Ada" } });
  await tick(0);
  expect([state.emailErrorShown, (await state.submit(2))?.success]).toEqual([false, true]);
  const sent = server.calls("rating.create").map(({ params }) => params);
  expect(sent).toEqual([{ rating: 2, message: "", email: "ada@example.com" }]);
});
