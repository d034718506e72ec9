/*
 * Tests `LinkTelegramState` against a test server, with a fake screen whose focus the tests
 * control. `openScreen` signs in, links Telegram if wanted and subscribes the state, which starts
 * the first check at once. The tests then move the clock with `tick` and compare the requests, the
 * warnings and the number of times the code screen was opened.
 */
import { createTestRoot } from "core/testing";
import { observable, runInAction } from "mobx";
import { expect, it, onTestFinished } from "vitest";
import { LinkTelegramState } from "./LinkTelegramState";

const TELEGRAM = JSON.stringify({ id: 42, first_name: "Ann" });

const user = "demo";

async function openScreen({ isLinked = true } = {}) {
  const app = await createTestRoot();
  const { root, server, tick } = app;
  await app.signIn(user);
  const link = () => root.linkToTelegram.linkToTelegram(TELEGRAM);
  if (isLinked) {
    await link();
    server.telegram({ account: user, bot: "started" });
    await tick(0);
  }
  // Marks where the test proper begins, so that `getCalls` leaves out requests from signing in and
  // linking.
  const count = server.calls().length;
  const isFocused = observable.box(true);
  let codes = 0;
  const state = new LinkTelegramState(root, {
    getIsFocused: () => isFocused.get(),
    getSecret: () => "JBFHX9CSUMMI2IFV",
    onCodeSent: () => {
      codes += 1;
    },
  });
  const leave = state.subscribe();
  onTestFinished(leave);
  return {
    ...app,
    state,
    link,
    leave,
    // The box is observable, so a change makes the state's reaction check the focus again.
    focus: (value: boolean) => runInAction(() => isFocused.set(value)),
    getCodes: () => codes,
    // Keeps only the last part of each name, such as `set` or `send_code`.
    getCalls: () =>
      server
        .calls()
        .slice(count)
        .flatMap(({ name }) => (name.startsWith("accounts.totp.channels") ? [name.split(".").at(-1)] : [])),
    getWarnings: () =>
      root.flashMessage.getMessages().flatMap(({ title, variant }) => (variant === "danger" ? [title] : [])),
  };
}

// The first events all join the check that `subscribe` has started. The second return to the app
// starts another check with requests of its own, so only the first two calls are compared.
it("opens the code screen only once, even if several events request a code at the same time", async () => {
  const { state, focus, leave, returnToApp, getCalls, getCodes, tick } = await openScreen();
  focus(false);
  focus(true);
  returnToApp();
  void state.enterCode();
  await tick(10_000);
  returnToApp();
  await tick(10_000);
  leave();
  expect([getCalls().slice(0, 2), getCodes()]).toEqual([["set", "send_code"], 1]);
});

// The first check finishes while the screen is covered, so its result isn't used. Regaining the
// focus starts a new check.
it("waits until the user returns from another screen before it opens the code screen", async () => {
  const { focus, getCodes, tick } = await openScreen();
  focus(false);
  await tick(10_000);
  expect(getCodes()).toBe(0);
  focus(true);
  await tick(10_000);
  expect(getCodes()).toBe(1);
});

// A failed check makes three calls: it adds Telegram, requests a code and removes Telegram again.
// `slice(3)` skips those of the first check, which fails without a message.
it("reports that the Telegram bot is blocked only if the user has requested a code", async () => {
  const { state, server, getCalls, getCodes, getWarnings, tick } = await openScreen();
  server.telegram({ account: user, bot: "blocked" });
  await tick(10_000);
  expect([state.isLoading, getCalls(), getWarnings()]).toEqual([false, ["set", "send_code", "set"], []]);
  void state.enterCode();
  expect(state.isCodeRequested).toBe(true);
  await tick(10_000);
  expect([state.isCodeRequested, getCalls().slice(3), getWarnings(), getCodes()]).toEqual([
    false,
    ["set", "send_code", "set"],
    ["error.unableSendTelegram.title"],
    0,
  ]);
});

// Without a linked account, the button only shows a message. The currency update leaves
// `telegram_uid` as it was, so the reaction doesn't run until `link` changes it.
it("requests a code after the user has linked a Telegram account, but not after other account changes", async () => {
  const { root, state, server, link, getCalls, getWarnings, getCodes, tick } = await openScreen({
    isLinked: false,
  });
  await tick(5000);
  void state.enterCode();
  await root.accountStore.update({ base_fiat: "EUR" });
  await tick(5000);
  expect([getCalls(), getWarnings()]).toEqual([[], ["error.linkTelegram.title"]]);
  await link();
  server.telegram({ account: user, bot: "started" });
  await tick(5000);
  expect(getCodes()).toBe(1);
});

// The connection is lost after 1000 ms, during the pause of 2000 ms between adding Telegram and
// requesting the code. The check then waits instead of failing, so the spinner stays.
it("waits until a lost connection is back before it requests a code", async () => {
  const { state, network, connect, getCodes, tick } = await openScreen();
  await tick(1000);
  network.disconnect();
  await tick(3000);
  expect([state.isLoading, getCodes()]).toEqual([true, 0]);
  await connect();
  await tick(3000);
  expect(getCodes()).toBe(1);
});

// If Telegram can't be added, the check ends without requesting a code. Pressing the button later
// starts a new check.
it("doesn't open the code screen until Telegram has been added as a provider", async () => {
  const { state, network, getCodes, tick } = await openScreen();
  network.stall();
  await tick(60_000);
  expect([state.isLoading, getCodes()]).toEqual([false, 0]);
  void state.enterCode();
  await tick(10_000);
  expect(getCodes()).toBe(1);
});
