/*
 * Plays through losses and recoveries of the connection from the user's side. The tests sign in on
 * a test root, disturb the network or the server, let time pass with `tick`, and then look at the
 * connection status, the route that decides which screen covers the app, or the id of the
 * connection. The order of steps matters, because the app reacts differently depending on how long
 * a connection had been open, how old the access token is and whether the user has just returned.
 * Tests of a start with an existing session sign in on one root and continue on the one that
 * `restart` returns.
 */
import { ConnectionStatus, NETWORK_ERROR, TIMEOUT_ERROR } from "common";
import { reaction } from "mobx";
import { expect, it } from "vitest";
import {
  ASK_PIN,
  SHOW_ACCOUNT_ERROR,
  SHOW_CONNECTION_ERROR,
  SHOW_PENDING_AUTH,
  SHOW_PENDING_CONNECTION,
  WELCOME,
} from "../auth";
import { createTestRoot } from "../testing";
import { ConnectionSpawnerService } from ".";

const MINUTE = 60_000;

it("identifies the app and the device to the server, without any secrets", async () => {
  const { root, network, signIn } = await createTestRoot();
  await signIn("empty");
  const [url = ""] = network.openedSockets;
  // `toEqual` compares the complete set of parameters, so an additional one, such as a token,
  // would fail the test.
  expect(Object.fromEntries(new URL(url).searchParams)).toEqual({
    app_id: "com.tovrinwallet",
    app_ver: "1.2.3 (45)",
    device_id: root.deviceIdentification.deviceId,
    platform: "android",
    lauid: expect.stringMatching(/^[\da-f]{32}$/),
  });
});

it("reconnects immediately after a network failure, but waits a second if the connection closes right after it was opened", async () => {
  const { root, server, network, signIn, tick } = await createTestRoot();
  await signIn("empty");
  // The connection has to be older than a second, or its loss would count as one right after
  // opening and delay the next attempt.
  await tick(1000);
  network.cut();
  await tick(10);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Open);

  // This connection has been open for 10 ms at most, so its loss has to cause the wait.
  server.disconnect();
  // The checks enclose the wait of one second: the status is still closed after 990 ms and open
  // again after 1010 ms.
  await tick(990);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Closed);
  await tick(20);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Open);
});

it("restarts the time limit for reconnecting when the user returns to the app", async () => {
  const { root, network, signIn, tick, returnToApp } = await createTestRoot();
  await signIn("empty");
  network.disconnect();
  // The network is gone for 18 seconds in total, but for only 9 since the return to the app. The
  // missing error screen proves something only as long as the time limit lies between these two
  // values.
  await tick(9000);
  returnToApp();
  await tick(9000);
  expect(root.authNavigationHelper.route).toBeUndefined();
  network.connect();
  await tick(2000);
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
});

it("opens a new connection when the user returns to the app, even if another one is still being opened", async () => {
  const { root, network, signIn, leave, returnToApp, tick, until } = await createTestRoot();
  await signIn("empty");
  await tick(1000);
  leave();
  network.cut();
  // The socket from signing in is the first one, so a length of 2 means that the app has begun to
  // reconnect.
  await until(() => network.openedSockets.length === 2);
  // The second socket can't become usable any more, so the app can only be ready within 100 ms by
  // opening another one instead of waiting.
  network.stall();
  returnToApp();
  await tick(100);
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
});

it("disconnects when the app's UI is closed, because the process may keep running", async () => {
  const { root, signIn } = await createTestRoot();
  await signIn("empty");
  const stop = new ConnectionSpawnerService(root).subscribe();
  // Calling the function that `subscribe` returned has to close the connection synchronously, as
  // no time passes before the check.
  stop();
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Closed);
});

// The last column is the expected connection id: "1" is still the connection from signing in, "2"
// is its replacement.
it.each([
  ["replaces the connection if a screen's call times out", "wallets.list", "2"],
  ["keeps the connection if a background call times out", "ads.get", "1"],
] as const)("%s", async (_, method, connection) => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("empty");
  server.ignoreNext(method);
  // The call isn't awaited yet, because it can only time out while `tick` moves the time forward.
  const call = root.tovrinWalletJsonRpcClient.call(method, {});
  await tick(5000);
  // An event that arrives during the call shows that the connection still delivers data. A
  // screen's call that times out replaces the connection nevertheless.
  server.event({ account: "empty", event: { type: "account_info", data: {} } });
  // Together with the 5 seconds above, this makes 31 seconds, just over the 30 seconds after which
  // such a call times out.
  await tick(26_000);
  expect(await call).toMatchObject({ left: { kind: TIMEOUT_ERROR } });
  expect(root.connection.getId()).toBe(connection);
});

const FILE = { filedata: "AAAA", document_type: "passport" } as const;

it("keeps the connection during an upload that takes several minutes", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("empty");
  server.fault({ target: "accounts.documents.upload", kind: "delay", ms: 4 * MINUTE });
  const upload = root.tovrinWalletJsonRpcClient.call("accounts.documents.upload", FILE);
  await tick(2 * MINUTE);
  // This call would normally replace the connection when it times out, 30 seconds later. It has to
  // leave the connection alone here, because the upload is still waiting for its answer, which
  // arrives after 2 + 2 = 4 minutes.
  server.ignoreNext("wallets.list");
  void root.tovrinWalletJsonRpcClient.call("wallets.list", {});
  await tick(2 * MINUTE);
  expect(await upload).toMatchObject({ success: true });
  expect(root.connection.getId()).toBe("1");
});

it("replaces a connection that was lost during an upload", async () => {
  const { root, network, signIn, tick } = await createTestRoot();
  await signIn("empty");
  network.stall();
  const upload = root.tovrinWalletJsonRpcClient.call("accounts.documents.upload", FILE);
  // The previous test needs a time limit of more than 4 minutes for uploads, and this one needs it
  // to end within 5.
  await tick(5 * MINUTE);
  expect(await upload).toMatchObject({ left: { kind: TIMEOUT_ERROR } });
  expect(root.connection.getId()).toBe("2");
});

it("shows an error while there is no network, and reconnects when the user returns to the app", async () => {
  const { root, network, signIn, tick, returnToApp } = await createTestRoot();
  await signIn("empty");
  await tick(1000);
  const screens: unknown[] = [];
  // A reaction doesn't report the initial value, so the list contains only changes of the route.
  // An entry of `undefined` means that no special screen is left.
  const stop = reaction(
    () => root.authNavigationHelper.route,
    (route) => screens.push(route?.kind),
  );
  network.disconnect();
  // A short network failure doesn't show an error.
  await tick(5000);
  expect(screens).toEqual([]);
  await tick(MINUTE);
  expect(screens).toEqual([SHOW_CONNECTION_ERROR]);
  network.connect();
  returnToApp();
  await tick(100);
  expect(screens).toEqual([SHOW_CONNECTION_ERROR, SHOW_PENDING_CONNECTION, undefined]);
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
  stop();
});

// The number is how long the socket takes to open, in milliseconds.
it.each([
  ["after its time limit", 10_500],
  ["after the app had given up", 20_000],
])(
  "reconnects by itself, even if the connection that was lost had only opened %s",
  async (_, openingTime) => {
    const { root, network, signIn, tick } = await createTestRoot();
    await signIn("empty");
    await tick(1000);
    // Applies to the socket that replaces the one cut next. A minute is enough for it to open even
    // in the slower case of 20 seconds.
    network.openingTime = openingTime;
    network.cut();
    await tick(MINUTE);
    // From here on, sockets open at once, so 10 ms are enough unless the late opening has left the
    // app without a running retry.
    network.openingTime = 0;
    network.cut();
    await tick(10);
    expect([root.authNavigationHelper.route, root.appStateHelper.isReadyToMakeRequests]).toEqual([
      undefined,
      true,
    ]);
  },
);

it("reports a network error if the phone has a signal, but no connection opens", async () => {
  const first = await createTestRoot();
  await first.signIn("empty");
  const { root, network, tick } = await first.restart();
  // Stalls each attempt as soon as it begins. The network itself stays connected, which
  // distinguishes this case from a phone without a signal.
  root.connection.status.listen(ConnectionStatus.Connecting, () => network.stall());
  await tick(MINUTE);
  expect(root.authNavigationHelper.route).toMatchObject({
    kind: SHOW_CONNECTION_ERROR,
    params: { error: { kind: NETWORK_ERROR } },
  });
});

it.each([
  ["stops responding", "stall"],
  ["breaks", "cut"],
] as const)("shows only one error screen while every new connection %s", async (_, end) => {
  const first = await createTestRoot();
  await first.signIn("empty");
  const { root, network, tick } = await first.restart();
  // Lets each connection open and then fails it at once. This is why the expected screen is
  // SHOW_ACCOUNT_ERROR and not SHOW_CONNECTION_ERROR.
  const stopFailures = root.connection.status.listen(ConnectionStatus.Open, () => network[end]());
  const screens: unknown[] = [];
  const stop = reaction(
    () => root.authNavigationHelper.route,
    (route) => screens.push(route?.kind),
  );
  // Leaves out the screens for pending work, which may come before the error. If the route went
  // back to one of them between attempts, the error would be listed twice.
  const getScreens = () =>
    screens.filter((kind) => kind !== SHOW_PENDING_AUTH && kind !== SHOW_PENDING_CONNECTION);
  await tick(2 * MINUTE);
  expect(getScreens()).toEqual([SHOW_ACCOUNT_ERROR]);
  stopFailures();
  await tick(MINUTE);
  expect(getScreens()).toEqual([SHOW_ACCOUNT_ERROR, undefined]);
  stop();
});

it("connects when the user returns to the app, even if they have cancelled the attempts to connect", async () => {
  const first = await createTestRoot();
  await first.signIn("empty");
  const { root, network, connect, tick, returnToApp } = await first.restart();
  network.disconnect();
  await tick(1000);
  // Nothing in this test enables the spawner again, so returning to the app has to be enough to
  // start new attempts.
  root.connectionSpawner.disable();
  await tick(MINUTE);
  expect(root.authNavigationHelper.route?.kind).toBe(SHOW_CONNECTION_ERROR);
  network.connect();
  returnToApp();
  await connect();
  expect(root.authNavigationHelper.route).toBeUndefined();
});

it("reconnects right after the user has entered the PIN, even after a long network failure", async () => {
  const { root, network, signIn, tick } = await createTestRoot();
  await signIn("empty");
  network.disconnect();
  // Access tokens last 30 minutes, so the token has expired during the failure and the app asks
  // for the PIN instead of showing a connection error.
  await tick(31 * MINUTE);
  expect(root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
  network.connect();
  await root.authClient.signInByPin("1234");
  await tick(1000);
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
});

it("keeps working with an expired token until the connection is lost, and then asks for the PIN", async () => {
  const { root, network, signIn, connect, tick, returnToApp } = await createTestRoot();
  await signIn("empty");
  await tick(31 * MINUTE);
  expect(root.freshAccessTokenState.isStale).toBe(true);
  expect(root.authNavigationHelper.route).toBeUndefined();

  // A new connection needs a valid token, so neither the loss nor the return to the app may lead
  // to an open connection before the PIN is entered.
  network.cut();
  returnToApp();
  await tick(MINUTE);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Closed);
  expect(root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
  await root.authClient.signInByPin("1234");
  await connect();
});

it("stops reconnecting when the token expires, until the user has entered the PIN", async () => {
  const { root, network, signIn, connect, tick } = await createTestRoot();
  await signIn("empty");
  // The steps enclose the expiry: 3 seconds before it the network fails, 1 second before it there
  // is no screen yet, and 3 seconds after it the app asks for the PIN.
  await tick(30 * MINUTE - 3000);
  network.disconnect();
  await tick(2000);
  expect(root.authNavigationHelper.route).toBeUndefined();
  await tick(4000);
  expect(root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
  network.connect();
  await root.authClient.signInByPin("1234");
  await connect();
});

it("disconnects when the user signs out, and connects again for the next user", async () => {
  const { root, network, signIn, tick } = await createTestRoot();
  await signIn("empty");
  // Signing out isn't awaited before the cut, so the connection is lost in the middle of it. It
  // has to finish anyway, and the loss mustn't start a reconnection.
  const signedOut = root.authClient.signOut();
  network.cut();
  await signedOut;
  await tick(MINUTE);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Closed);
  expect(root.authNavigationHelper.route).toEqual({ kind: WELCOME });
  await signIn("somebody else");
});

it("stays connected when a developer selects another server, and uses that server for the next connection", async () => {
  const { root, network, signIn, connect, tick } = await createTestRoot();
  await signIn("empty");
  await root.configuration.createEnvironment({ tovrinWalletJsonRpcUrl: "ws://other/ws" });
  await root.configuration.nextEnvironment();
  await tick(MINUTE);
  // Still the single socket from signing in: selecting a server doesn't open another one.
  expect(network.openedSockets).toHaveLength(1);
  network.cut();
  await connect();
  expect(network.openedSockets[1]).toMatch(/^ws:\/\/other\/ws\?/);
});
