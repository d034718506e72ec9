/*
 * Follows critical errors from a failed call to the screen that covers the app. The tests queue
 * failures on the server, make calls, and check when an error opens a screen, when a repeated one
 * is ignored and when it is forgotten. The state remembers errors that were already shown
 * separately from the latest one, so `clear` closes a screen without making the same failure count
 * as new. The account status is tested across reconnections, because each of them authorizes the
 * account again.
 */
import { CommonErrorCode, type JsonRpcMethod } from "api";
import { PENDING, REJECTED } from "common";
import { reaction } from "mobx";
import { expect, it, onTestFinished } from "vitest";
import { InternalError as InternalServerError, MaintenanceError, showError } from "../errors";
import { createTestRoot } from "../testing";

it("reports critical errors, and forgets them when the user signs out", async () => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("Ann");
  const { criticalErrorState: state, userStatusErrorDetector, walletStore } = root;
  server.failNext("wallets.list", 2024);
  await walletStore.refreshWallets();
  expect(state.latest).toBeUndefined();
  server.failNext("wallets.list", 10000);
  await walletStore.refreshWallets();
  expect(state.latest).toMatchObject({ kind: "UNKNOWN_ERROR", raw: { cause: { code: 10000 } } });
  expect(state.latest?.raw).toBeInstanceOf(MaintenanceError);
  state.clear();
  // A ban arrives as an ordinary failed call, but it sets both the latest error and the user
  // status.
  server.failNext("wallets.list", 2005);
  await walletStore.refreshWallets();
  expect(state.latest).toMatchObject({ kind: "GENERAL_JSON_RPC_ERROR", body: { code: 2005 } });
  expect(state.latest?.description).toMatch(/^2005 /);
  expect(userStatusErrorDetector.userStatusError).toBe("Banned");
  await root.authClient.signOut();
  expect([state.latest, userStatusErrorDetector.userStatusError]).toEqual([undefined, undefined]);
});

it("reports the user as banned until the server accepts their account again", async () => {
  const { root, server, network, signIn, until } = await createTestRoot();
  await signIn("Ann");
  const getStatus = () => root.userStatusErrorDetector.userStatusError;
  server.failNext("wallets.list", 2005);
  await root.walletStore.refreshWallets();
  // Fails just the next authorization. The first cut therefore ends in a rejected account that is
  // still banned, and the second one in an accepted account, which lifts the ban.
  server.failNext("accounts.auth", 2005);
  network.cut();
  await until(() => root.accountStore.state?.status === REJECTED);
  expect(getStatus()).toBe("Banned");
  network.cut();
  await until(() => getStatus() === undefined);
});

/**
 * These are error codes. The error class with the same name as `InternalError` is imported under
 * another name to avoid a clash.
 */
const { InternalError, Maintenance, UserBanned } = CommonErrorCode;

// The words in `answers` are played in order, and `covers` is how many calls left the app covered.
// For "fail fail work fail", the calls add 1, 0, 0 and 1, which makes 2: the success in between
// lets the last failure count as new.
it.each<[string, JsonRpcMethod, code: number, answers: string, covers: number]>([
  ["never opens an error screen if a background call fails", "events.create", InternalError, "fail fail", 0],
  ["opens one error screen while a call keeps failing", "wallets.list", InternalError, "fail fail fail", 1],
  ["opens an error screen for every failed call during maintenance", "ads.get", Maintenance, "fail fail", 2],
  ["opens an error screen for every failed call of banned users", "wallets.list", UserBanned, "fail fail", 2],
  [
    "opens another error screen if a call fails again after it has succeeded",
    "wallets.list",
    InternalError,
    "fail fail work fail",
    2,
  ],
  [
    "opens another error screen if the user reloads a list that still fails",
    "wallets.list",
    InternalError,
    "fail reload fail",
    2,
  ],
])("%s", async (_title, method, code, answers, covers) => {
  const { root, server, signIn, tick, finish } = await createTestRoot();
  await signIn("empty");
  await tick(1000);
  let covered = 0;
  for (const answer of answers.split(" ")) {
    if (answer === "reload") {
      // Stands for the user reloading a list. It makes no call itself, but the next failure opens
      // a screen again.
      root.criticalErrorState.forgetSeenErrors();
      continue;
    }
    // For "work", nothing is queued, so the call succeeds.
    if (answer === "fail") {
      server.failNext(method, code);
    }
    await finish(root.tovrinWalletJsonRpcClient.call(method, {}));
    // Has to be read before `clear`, which removes the screen again.
    covered += root.appStateHelper.isReadyToShowUserInterface ? 0 : 1;
    // Without this, the screen of the first failure would stay open and be counted again after
    // each later call.
    root.criticalErrorState.clear();
  }
  expect(covered).toBe(covers);
});

it("only re-renders the error screen if the server reports a different error", async () => {
  const { root, server, signIn, finish } = await createTestRoot();
  await signIn("empty");
  const screens: unknown[] = [];
  // Stops the reaction even if an expectation fails.
  onTestFinished(
    reaction(
      () => root.authNavigationHelper.route,
      (route) => screens.push(route?.params?.error.raw),
    ),
  );
  // Three failures may change the route only twice. The reaction compares routes by identity, so a
  // new route object for the second maintenance error would add an entry, even with the same
  // content.
  for (const code of [Maintenance, Maintenance, InternalError]) {
    server.failNext("accounts.pin.set", code);
    await finish(root.tovrinWalletJsonRpcClient.call("accounts.pin.set", { old_pin: "1", pin: "2" }));
  }
  expect(screens).toEqual([expect.any(MaintenanceError), expect.any(InternalServerError)]);
});

it.each([
  [{}, undefined],
  [{ verification_required: true }, "Verification"],
  [{ verification_required: true, is_verified: true }, undefined],
  [{ verification_required: true, is_suspended: true }, "Suspended"],
])("reports the account status, even while the app reconnects: %j means %s", async (settings, status) => {
  const { root, server, network, signIn, until } = await createTestRoot();
  // Patched before signing in, so that the first authorization already returns these settings.
  server.account({ account: "Ann", patch: { settings } });
  await signIn("Ann");
  expect(root.userStatusErrorDetector.userStatusError).toBe(status);
  server.hold("accounts.auth");
  network.cut();
  // While the account is pending there is no new answer yet, so the status has to come from the
  // previous one.
  await until(() => root.accountStore.state?.status === PENDING);
  expect(root.userStatusErrorDetector.userStatusError).toBe(status);
});

// The columns are the error code and the number of flash messages expected from `showError`. The
// user should see each error in one place, either on the error screen or as a message.
it.each([
  ["doesn't show a message if the error has opened an error screen", -32603, 0],
  ["shows a message if the error hasn't opened an error screen", 2024, 1],
])("%s", async (_title, code, messages) => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("Ann");
  server.failNext("accounts.update", code);
  const answer = await root.tovrinWalletJsonRpcClient.call("accounts.update", { name: "Anna" });
  if (!answer.success) {
    showError(root, answer.left);
  }
  expect(root.flashMessage.getMessages()).toHaveLength(messages);
});
