/*
 * Checks on a complete test root that nothing of a user is left once they are no longer signed in.
 * One test compares a fixed list of stores, and another searches all objects reachable from the
 * root for the user's name, so it can also find data in services that nobody has listed. The
 * others cover messages, open screens and sessions that end by expiry or by another user's
 * sign-in. Several tests keep requests open during the sign-out, because a late answer could fill
 * a store again.
 */
import { isRecord, success, unwrap } from "common";
import { isComputed } from "mobx";
import { expect, it } from "vitest";
import { EventType } from "../analytics";
import { showError } from "../errors";
import { RouteKind } from "../navigation";
import { createTestRoot } from "../testing";

it("clears the user's data when they sign out, even if some of it is still being loaded", async () => {
  const { root, server, device, signIn, tick } = await createTestRoot();
  await signIn("demo2fa");
  await Promise.all([root.walletsState.refresh(), root.activeSessionsStore.refresh()]);
  await root.accountDocumentManager.refresh();
  await root.jsonSecureKeyValueStore.set("twoFaSecret", "JBFHX9CSUMMI2IFV");
  await root.jsonKeyValueStore.set("screenParams", { address: "1" });
  await root.addressHistoryRepository.add("kept");
  // Holds back the answer until after the sign-out, so the test fails if a late session list is
  // still written to the store.
  const release = server.hold("sessions.list");
  const refresh = root.activeSessionsStore.refresh();
  await tick(0);
  await root.authClient.signOut();
  release();
  await refresh;
  await tick(0);
  // The number in `Array(11)` has to match the length of this list, so raise it when you add a
  // store.
  expect([
    root.accountStore.state,
    root.twoFaSettingsState.currentTwoFaProvider,
    root.currencyStore.getCryptoCurrencies(),
    root.walletStore.getWallets(),
    root.walletsBalanceHistoryStore.getHistory(),
    root.lastTransactionStore.getLastTransaction(),
    root.currenciesRateStore.getRate("BTC", "USD"),
    root.currenciesRateHistoryStore.getLatestHistoryRes("BTC", "USD", "month"),
    root.activeSessionsStore.sessions,
    root.accountDocumentStore.getAll(),
    root.retryStrategyState.latestResult,
  ]).toEqual(Array(11).fill(undefined));
  expect([...device.secrets.texts.keys()]).not.toContain("twoFaSecret");
  // This comparison is exact: the address history survives and `screenParams` doesn't. A new
  // preference that outlives the sign-out fails here until it is listed.
  expect([...device.preferences.texts.keys()].sort()).toEqual(["addressHistoryCollection", "filterOption"]);
});

/** These services may keep a user's data after the sign-out, because they never return it to another user. */
const SERVICES_THAT_CHECK_THE_USER = ["jwt", "twoFaSettingsState"];

it("leaves no user data in the services or the device's storage after a sign-out", async () => {
  const { root, server, network, signIn, tick } = await createTestRoot();
  const findServicesWithUserData = () =>
    findMembersWith(/demo/, root, network).filter((name) => !SERVICES_THAT_CHECK_THE_USER.includes(name));
  await signIn("demo");
  for (const member of Object.values(root)) {
    // A `length` of 0 means that the method has no required parameters, so it can be called
    // without knowing the service. The calls aren't awaited. The tick below gives them time to
    // finish.
    if (isRecord(member) && typeof member.refresh === "function" && member.refresh.length === 0) {
      void member.refresh();
    }
  }
  // The file name contains "demo", so whatever keeps it after the sign-out matches the search.
  void root.accountDocumentManager.uploadFile("AAAA", "passport", "demo.png");
  server.deposit({ wallet_id: "demo-1", amount: "1" });
  await tick(1000);
  root.activeSessionsStore.delete(root.activeSessionsStore.other?.[0]?.id ?? "");
  await tick(0);
  // Proves that the search finds data while the user is signed in. Without this, the empty result
  // below could also come from a broken search.
  expect(findServicesWithUserData()).toEqual(
    expect.arrayContaining(["accountStore", "walletStore", "activeSessionsStore", "accountDocumentStore"]),
  );
  await root.authClient.signOut();
  await tick(1000);
  expect(findServicesWithUserData()).toEqual([]);
});

/**
 * Returns the members of the root that contain a matching text at any depth. Skips `network`, because it contains the
 * sandbox's server, which runs in the same process and keeps the users' data.
 */
function findMembersWith(text: RegExp, root: object, network: object): string[] {
  const found = new Set<string>();
  // Remembering visited objects keeps the walk from looping in circular references. An object that
  // two members share is only reported for the member that reaches it first.
  const seen = new Set<unknown>([network]);
  const queue = Object.entries(root);
  // The array grows while it is being iterated, and `for...of` also visits the added entries, so
  // this walks the graph without recursion. Each entry keeps the name of its root member: a text
  // "demo-1" deep inside `walletStore` is queued as `["walletStore", "demo-1"]` and reports
  // `walletStore`.
  for (const [member, value] of queue) {
    if (typeof value === "string" && text.test(value)) {
      found.add(member);
    }
    // Skip computed values, because they only repeat data of other members.
    if (
      typeof value !== "object" ||
      !value ||
      seen.has(value) ||
      value instanceof EventTarget ||
      isComputed(value)
    ) {
      continue;
    }
    seen.add(value);
    // Spreading a map gives key and value pairs, and `flat()` turns them into one list, so that
    // keys are searched too.
    const entries = value instanceof Map || value instanceof Set ? [...value].flat() : [];
    // Reads descriptors instead of the properties themselves, so that no getter runs during the
    // search. An accessor has no `value` and yields `undefined`.
    const properties = Reflect.ownKeys(value).flatMap((key) => [
      key,
      Reflect.getOwnPropertyDescriptor(value, key)?.value,
    ]);
    queue.push(...[...entries, ...properties].map((part): [string, unknown] => [member, part]));
  }
  return [...found];
}

it("removes all messages after a sign-out, except for the one that explains the sign-out", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("demo");
  const { showMessage } = root.flashMessage;
  showMessage({ title: "It failed", variant: "danger" });
  showMessage({ title: "You have sent 1 BTC", variant: "success" });
  showMessage({ title: "Your account is deleted", variant: "success", staysAfterSignOut: true });
  // The call is still open when the user signs out. If it fails because of that, showing its error
  // must not add a message.
  server.hold("accounts.update");
  const call = root.tovrinWalletJsonRpcClient.call("accounts.update", { name: "Ann" });
  await tick(0);
  await root.authClient.signOut();
  const answer = await call;
  if (!answer.success) {
    showError(root, answer.left);
  }
  expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual(["Your account is deleted"]);
});

it.each([
  "signing out",
  "signing out, even if the server's tokens don't contain the account id",
  "signing in as another user",
])("clears open screens, prompts and unsent usage events after %s", async (end) => {
  const { root, network, server, signIn, connect, tick } = await createTestRoot();
  if (end.endsWith("account id")) {
    const parse = root.jwt.parse.bind(root.jwt);
    // Drops `sub` from each parsed token, so the account id can't be learned from it.
    root.jwt.parse = (token) => success({ payload: { ...unwrap(parse(token)).payload, sub: undefined } });
  }
  await signIn("demo");
  const address = "1DemoDemoDemoDemo";
  const params = { walletId: "demo-1", address, addressCurrency: "BTC", addressNetwork: "bitcoin:main" };
  root.navigationContainerState.setState([
    { route: { kind: RouteKind.SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE, params } },
  ]);
  await tick(0);
  // Goes offline first, so that the event added below is still unsent when the session ends.
  network.disconnect();
  root.rpcTimeoutErrorVisibility.registerAction(() => {});
  root.analyticsNotificationService.addEvent({ name: EventType.ScreenTap, meta: { address } });
  if (end.startsWith("signing out")) {
    await root.authClient.signOut();
  }
  // Calls made before this point may contain the address, so only the later ones are searched.
  const earlierCalls = server.calls().length;
  network.connect();
  await signIn("empty");
  await connect();
  await tick(1000);
  expect(root.navigationContainerState.latestState).toBeUndefined();
  expect(root.rpcTimeoutErrorVisibility.isVisible).toBe(false);
  expect(JSON.stringify(server.calls().slice(earlierCalls))).not.toContain(address);
});

it("clears the user's data when their session has expired or another user signs in", async () => {
  const first = await createTestRoot({ numbers: { refreshTokenLife: 60_000 } });
  await first.signIn("demo");
  await first.root.walletsState.refresh();
  await first.signIn("empty");
  await first.until(() => first.root.accountStore.state?.result?.id === "empty");
  expect(first.root.walletStore.getWallets()).toBeUndefined();

  await first.root.jsonSecureKeyValueStore.set("twoFaSecret", "JBFHX9CSUMMI2IFV");
  const second = await first.restart();
  await second.connect();
  expect([...second.device.secrets.texts.keys()]).toContain("twoFaSecret");
  // The refresh token lives for 60 seconds, so after 61 the next start finds an expired session.
  // That start has no earlier account id in memory, so the secret is deleted by the branch of
  // `OnLogoutResetServiceImpl` for starts without a user.
  await second.tick(61_000);
  const third = await second.restart();
  await third.until(() => third.root.appStateHelper.isReadyToHideSplashScreen);
  expect([...third.device.secrets.texts.keys()]).not.toContain("twoFaSecret");
});
