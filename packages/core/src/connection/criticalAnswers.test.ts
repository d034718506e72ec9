/*
 * Checks which answers of the server block the whole app and which only deserve a message. Each
 * test makes the server fail a call or changes the account, and then reads `criticalErrorState`,
 * the status that `userStatusErrorDetector` reports, or the flash messages. Signing out has to
 * reset the first two.
 */
import { PENDING } from "common";
import { expect, it } from "vitest";
import { MaintenanceError, showError } from "../errors";
import { createTestRoot } from "../testing";

it("holds the latest answer after which nothing works, until the account changes", async () => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("Ann");
  const { criticalErrorState: state, userStatusErrorDetector, walletStore } = root;
  // An ordinary error such as 2024 must leave the state empty.
  server.failNext("wallets.list", 2024);
  await walletStore.refreshWallets();
  expect(state.latest).toBeUndefined();
  server.failNext("wallets.list", 10000);
  await walletStore.refreshWallets();
  expect(state.latest).toMatchObject({ kind: "UNKNOWN_ERROR", raw: { cause: { code: 10000 } } });
  expect(state.latest?.raw).toBeInstanceOf(MaintenanceError);
  // Emptied so that the next error can only come from the answer with code 2005.
  state.clear();
  server.failNext("wallets.list", 2005);
  await walletStore.refreshWallets();
  expect(state.latest).toMatchObject({ kind: "GENERAL_JSON_RPC_ERROR", body: { code: 2005 } });
  expect(state.latest?.description).toMatch(/^2005 /);
  expect(userStatusErrorDetector.userStatusError).toBe("Banned");
  await root.authClient.signOut();
  expect([state.latest, userStatusErrorDetector.userStatusError]).toEqual([undefined, undefined]);
});

// The flags have an order of precedence: `is_verified` cancels a required verification, and
// `is_suspended` wins over it.
it.each([
  [{}, undefined],
  [{ verification_required: true }, "Verification"],
  [{ verification_required: true, is_verified: true }, undefined],
  [{ verification_required: true, is_suspended: true }, "Suspended"],
])("marks an account with the settings %j as %s, also while it connects anew", async (settings, status) => {
  const { root, server, network, signIn, until } = await createTestRoot();
  server.account({ account: "Ann", patch: { settings } });
  await signIn("Ann");
  expect(root.userStatusErrorDetector.userStatusError).toBe(status);
  // Must come before the cut. The held answer keeps the account pending, so the status has to
  // survive from the previous sign-in.
  server.hold("accounts.auth");
  network.cut();
  await until(() => root.accountStore.state?.status === PENDING);
  expect(root.userStatusErrorDetector.userStatusError).toBe(status);
});

// The last column is the number of flash messages. Code -32603 already covers the app with an
// error screen, so `showError` must not add a message.
it.each([
  ["once of an answer after which nothing works", -32603, 0],
  ["of any other over the screen", 2024, 1],
])("tells %s", async (_title, code, messages) => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("Ann");
  server.failNext("accounts.update", code);
  const answer = await root.tovrinWalletJsonRpcClient.call("accounts.update", { name: "Anna" });
  if (!answer.success) {
    showError(root, answer.left);
  }
  expect(root.flashMessage.getMessages()).toHaveLength(messages);
});
