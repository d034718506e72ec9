/*
 * Runs the account store inside a complete test root with a simulated server and network. The
 * tests cut connections, delay or fail single calls and push server events, then check which
 * answers reach the store's state. `tick` lets the simulated time pass, so the order of late
 * answers is under control.
 */
import { CommonErrorCode } from "api";
import { FULFILLED, PENDING, REJECTED, success } from "common";
import { reaction } from "mobx";
import { expect, it } from "vitest";
import { createTestRoot } from "../../testing";

it("authorizes every new connection exactly once", async () => {
  const { root, server, network, signIn, connect } = await createTestRoot();
  const states: unknown[] = [];
  reaction(
    () => root.accountStore.state,
    (state) => states.push([state?.status, state?.result?.connectionId]),
  );
  // Counting the calls on the server also catches a repeated authorization that would leave the
  // same state behind.
  const countCalls = () => server.calls("accounts.auth").length;
  await signIn("demo");
  await root.authClient.signInByPin("1234");
  await connect();
  expect(countCalls()).toBe(1);

  // The lost connection adds no state of its own. The state goes from the account of connection
  // "1" to pending, and then to the account of connection "2".
  network.cut();
  await connect();
  expect(countCalls()).toBe(2);
  expect(states).toEqual([
    [PENDING, undefined],
    [FULFILLED, "1"],
    [PENDING, undefined],
    [FULFILLED, "2"],
  ]);
});

it("ignores an outdated answer after a newer change, a sign-out or a new sign-in", async () => {
  const { root, server, network, signIn, tick } = await createTestRoot();
  const { accountStore } = root;
  const answerLate = (target: "accounts.auth" | "accounts.update") =>
    server.fault({ target, kind: "delay", ms: 500 });
  await signIn("demo");

  answerLate("accounts.update");
  // The first call is answered 500 ms late, after the second. Its caller still gets its own
  // result, but the store keeps the name "Second".
  const first = accountStore.update({ name: "First" });
  await accountStore.update({ name: "Second" });
  await tick(500);
  expect(await first).toMatchObject({ right: { name: "First" } });
  expect(accountStore.state?.result?.name).toBe("Second");

  answerLate("accounts.update");
  void accountStore.update({ name: "Third" });
  // After a reset, the late answer must not bring the account back.
  accountStore.reset();
  await tick(500);
  expect(accountStore.state).toBeUndefined();

  answerLate("accounts.auth");
  network.cut();
  await tick(10);
  expect(accountStore.state).toEqual({ status: PENDING });
  // The new connection's authorization is still delayed here. The PIN sign-in starts another one,
  // which fails at once, and the older answer must not replace that rejection when it arrives.
  server.failNext("accounts.auth", CommonErrorCode.TokenExpired);
  await root.authClient.signInByPin("1234");
  await tick(500);
  expect(accountStore.state?.status).toBe(REJECTED);
});

it("updates the account when the server, another service or the user changes it", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  const { accountStore } = root;
  await signIn("demo2fa");
  expect(root.twoFaSettingsState.currentTwoFaProvider).toBe("common");

  server.account({ account: "demo2fa", patch: { settings: { is_suspended: true } } });
  await tick(0);
  // The patch is merged into the loaded account, so `connectionId` stays. The last server call
  // shows that the two-factor settings were loaded again.
  expect(accountStore.state?.result).toMatchObject({ settings: { is_suspended: true }, connectionId: "1" });
  expect(server.calls().at(-1)?.name).toBe("accounts.totp.settings.get");

  const update = await accountStore.update({ name: "" });
  expect(update).toEqual(success(accountStore.state?.result));
  // A refused update must leave the account as it was, here with the empty name.
  server.failNext("accounts.update");
  await accountStore.update({ name: "Refused" });
  expect(accountStore.state?.result?.name).toBe("");

  // The account must be up to date as soon as the call has been answered, even if the server's event about the change
  // arrives later.
  const { code } = server.code({ account: "demo2fa" });
  const call = root.tovrinWalletJsonRpcClient.call("accounts.totp.delete", {
    code_2fa: code,
    utc_2fa: new Date().toISOString(),
  });
  // The listener reads the store at the moment the call settles, so the single false shows that
  // the store didn't wait for a server event.
  const tfa: unknown[] = [];
  root.tovrinWalletJsonRpcCallRouterSource.listen("accounts.totp.delete", () =>
    tfa.push(accountStore.state?.result?.tfa),
  );
  await call;
  expect(tfa).toEqual([false]);
});

it("discards unsaved changes to the two-factor settings when the user signs in again", async () => {
  const { root, signIn } = await createTestRoot();
  await signIn("demo2fa");
  const { twoFaSettingsState } = root;
  await twoFaSettingsState.refresh();
  twoFaSettingsState.switchAction({ type: "set_limit" });
  expect(twoFaSettingsState.getExcluded()).toEqual(["set_limit"]);
  // The new token alone triggers the reset, even if the connection stays the same.
  await root.authClient.signInByPin("1234");
  expect(twoFaSettingsState.getExcluded()).toEqual([]);
});
