import { unwrap } from "common";
import { createTestRoot } from "core/testing";
import { observable, runInAction } from "mobx";
import { expect, it, onTestFinished } from "vitest";
import { LinkTelegramState } from "./LinkTelegramState";

const TELEGRAM = JSON.stringify({ id: 42, first_name: "Ann" });

async function openScreen({ user = "demo", isPassive = false, isLinked = true } = {}) {
  const app = await createTestRoot();
  const { root, server, tick } = app;
  await app.signIn(user);
  const link = () => root.linkToTelegram.linkToTelegram(TELEGRAM);
  if (isLinked) {
    await link();
    server.telegram({ account: user, bot: "started" });
    await tick(0);
  }
  const count = server.calls().length;
  const isFocused = observable.box(true);
  let codes = 0;
  const state = new LinkTelegramState(
    root,
    {
      getIsFocused: () => isFocused.get(),
      getSecret: () => "JBSWY3DPEHPK3PXP",
      onCodeSent: () => {
        codes += 1;
      },
    },
    isPassive,
  );
  const leave = state.subscribe();
  onTestFinished(leave);
  return {
    ...app,
    user,
    state,
    link,
    leave,
    focus: (value: boolean) => runInAction(() => isFocused.set(value)),
    getCodes: () => codes,
    /** What the server heard of the channels, in short. */
    getCalls: () =>
      server
        .calls()
        .slice(count)
        .filter(({ name }) => name.startsWith("accounts.totp.channels"))
        .map(
          ({ name, params }) =>
            Object.keys(params as object).find((key) => key.includes("channels")) ?? name.split(".").at(-1),
        ),
    getWarnings: () =>
      root.flashMessage.getMessages().flatMap(({ title, variant }) => (variant === "danger" ? [title] : [])),
  };
}

it("leads on once, however many things start a test at the same time", async () => {
  const { state, focus, leave, comeBack, getCalls, getCodes, tick } = await openScreen();
  focus(false);
  focus(true);
  comeBack();
  void state.enterCode();
  await tick(10_000);
  comeBack();
  await tick(10_000);
  expect([getCalls().slice(0, 2), getCodes()]).toEqual([["add_to_channels", "send_code"], 1]);
  leave();
});

it("takes the channel back that a silent bot leaves useless, and says what is wrong to whoever asks for a code", async () => {
  const { state, server, user, getCalls, getCodes, getWarnings, tick } = await openScreen();
  server.telegram({ account: user, bot: "blocked" });
  await tick(10_000);
  const failed = ["add_to_channels", "send_code", "delete_from_channels"];
  expect([state.isLoading, getCalls(), getWarnings()]).toEqual([false, failed, []]);
  void state.enterCode();
  expect(state.isCodeRequested).toBe(true);
  await tick(10_000);
  expect([state.isCodeRequested, getWarnings(), getCodes()]).toEqual([
    false,
    ["error.unableSendTelegram.title"],
    0,
  ]);
});

it("leaves a channel alone that was there before, or whose page is gone", async () => {
  const before = await openScreen({ user: "demo2fa", isPassive: true });
  await unwrap(before.root.otp.setTelegramChannel());
  await before.root.twoFaSettingsState.refresh();
  before.server.telegram({ account: "demo2fa", bot: "blocked" });
  void before.state.enterCode();
  await before.tick(10_000);
  expect(before.getCalls()).toEqual(["add_to_channels", "add_to_channels", "send_code"]);

  const left = await openScreen();
  left.leave();
  await left.tick(10_000);
  expect([left.getCalls(), left.getCodes()]).toEqual([["add_to_channels"], 0]);
});

it("goes on when the account is linked, and not for other news of it", async () => {
  const { root, state, server, user, link, getCalls, getWarnings, getCodes, tick } = await openScreen({
    isLinked: false,
  });
  await tick(5000);
  void state.enterCode();
  await root.accountStore.update({ base_fiat: "EUR" });
  await tick(5000);
  expect([state.isLinked, getCalls(), getWarnings()]).toEqual([false, [], ["error.linkTelegram.title"]]);
  await link();
  server.telegram({ account: user, bot: "started" });
  await tick(5000);
  expect([state.isLinked, getCodes()]).toEqual([true, 1]);
});

it("tests nothing for a link before the user does something", async () => {
  const { state, comeBack, getCalls, getCodes, tick } = await openScreen({ isPassive: true });
  comeBack();
  await tick(10_000);
  expect([state.isLoading, getCalls()]).toEqual([false, []]);
  void state.enterCode();
  await tick(10_000);
  expect(getCodes()).toBe(1);
});
