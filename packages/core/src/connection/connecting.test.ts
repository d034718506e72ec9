/*
 * Exercises the app's connection to its server from sign-in to log-out, through lost networks,
 * silent sockets, expired tokens and a change of server. A test builds its own root with
 * `createTestRoot`, signs in, disturbs `network` or `server`, and moves time on with `tick`, in
 * milliseconds. It then reads the outcome from the connection status, the route of the error or
 * PIN screen, the connection id or the sockets opened so far. Order matters throughout: a
 * disturbance has to be in place before the call or the tick that should meet it, and the expected
 * times hold only for the ticks before them.
 */
import { ConnectionStatus, TIMEOUT_ERROR } from "common";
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

it("tells the server which app and device connects, and nothing secret", async () => {
  const { root, network, signIn } = await createTestRoot();
  await signIn("empty");
  const [url = ""] = network.openedSockets;
  // `toEqual` compares the complete set of query parameters, so adding one to the URL fails here
  // until it is listed. That is what guards against a token slipping into the address.
  expect(Object.fromEntries(new URL(url).searchParams)).toEqual({
    app_id: "com.tovrinwallet",
    app_ver: "1.2.3 (45)",
    device_id: root.deviceIdentification.deviceId,
    platform: "android",
    lauid: expect.stringMatching(/^[\da-f]{32}$/),
  });
});

it("comes back at once after a loss, but waits a second where the server refuses it", async () => {
  const { root, server, network, signIn, tick, returnToApp } = await createTestRoot();
  await signIn("empty");
  await tick(1000);
  network.cut();
  await tick(10);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Open);

  // The return to the app must not shorten this wait. At 500 + 490 = 990 ms the status is still
  // closed, and at 1010 ms it is open. After the plain cut above, 10 ms were enough.
  server.disconnect();
  await tick(500);
  returnToApp();
  await tick(490);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Closed);
  await tick(20);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Open);
});

it("gives the network its time after a sleep, before it says that there is none", async () => {
  const { root, network, signIn, tick, returnToApp } = await createTestRoot();
  await signIn("empty");
  network.disconnect();
  await tick(9000);
  returnToApp();
  // The network has now been gone for 18 seconds, but only 9 of them since the return. No screen
  // may open yet, so time spent away must not use up the patience.
  await tick(9000);
  expect(root.authNavigationHelper.route).toBeUndefined();
  network.connect();
  await tick(2000);
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
});

it("connects anew for who comes back, whatever became of the connection that began meanwhile", async () => {
  const { root, network, signIn, leave, returnToApp, tick, until } = await createTestRoot();
  await signIn("empty");
  await tick(1000);
  leave();
  network.cut();
  // Waits for the second socket, so that the stall hits the new attempt and not the one that was
  // just cut. Being ready 100 ms after the return then means that the app didn't wait for the
  // hanging attempt.
  await until(() => network.openedSockets.length === 2);
  network.stall();
  returnToApp();
  await tick(100);
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
});

it("closes the connection with the interface, which may end before the process does", async () => {
  const { root, signIn } = await createTestRoot();
  await signIn("empty");
  const stop = new ConnectionSpawnerService(root).subscribe();
  stop();
  // No tick comes before this check, so stopping the service has to close the connection
  // synchronously.
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Closed);
});

it.each([
  ["replaces a connection on which nothing is heard any more", "wallets.list", "2"],
  ["keeps one on which a service hangs that the app does without", "ads.get", "1"],
] as const)("%s", async (_, method, connection) => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("empty");
  server.ignoreNext(method);
  const call = root.tovrinWalletJsonRpcClient.call(method, {});
  await tick(5000);
  // An event 5 seconds after the unanswered call shows that the connection was still alive then.
  // The 26 seconds after it are silent, and by 31 seconds both calls have timed out. Only the one
  // that isn't in `BACKGROUND_CALLS` may cost the connection, which moves the id from "1" to "2".
  server.event({ account: "empty", event: { type: "account_info", data: {} } });
  await tick(26_000);
  expect(await call).toMatchObject({ left: { kind: TIMEOUT_ERROR } });
  expect(root.connection.getId()).toBe(connection);
});

const FILE = { filedata: "AAAA", document_type: "passport" } as const;

it("gives a file minutes, and leaves the connection alone meanwhile", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("empty");
  server.fault({ target: "accounts.documents.upload", kind: "delay", ms: 4 * MINUTE });
  const upload = root.tovrinWalletJsonRpcClient.call("accounts.documents.upload", FILE);
  await tick(2 * MINUTE);
  // By itself, this unanswered call would replace the connection, as in the test above. With the
  // upload still pending, the id has to stay "1", or the file would be lost halfway.
  server.ignoreNext("wallets.list");
  void root.tovrinWalletJsonRpcClient.call("wallets.list", {});
  await tick(2 * MINUTE);
  expect(await upload).toMatchObject({ success: true });
  expect(root.connection.getId()).toBe("1");
});

it("replaces a connection that was lost with a file on its way", async () => {
  const { root, network, signIn, tick } = await createTestRoot();
  await signIn("empty");
  network.stall();
  const upload = root.tovrinWalletJsonRpcClient.call("accounts.documents.upload", FILE);
  // Together with the previous test, this brackets the time limit of an upload: an answer after 4
  // minutes still counts, but after 5 minutes without one the call has failed.
  await tick(5 * MINUTE);
  expect(await upload).toMatchObject({ left: { kind: TIMEOUT_ERROR } });
  expect(root.connection.getId()).toBe("2");
});

it.each([
  ["by itself", false, 10_000],
  ["at once with the user", true, 100],
])("says when there is no hope without a network, and goes on %s", async (_, isUserBack, time) => {
  const { root, network, signIn, tick, returnToApp } = await createTestRoot();
  await signIn("empty");
  await tick(1000);
  const screens: unknown[] = [];
  // A reaction runs only when the route changes, so `screens` starts empty and records the order
  // of screens. An `undefined` entry means that the screen has closed again.
  const stop = reaction(
    () => root.authNavigationHelper.route,
    (route) => screens.push(route?.kind),
  );
  network.disconnect();
  // The app stays on show while there is hope.
  await tick(5000);
  expect(screens).toEqual([]);
  await tick(MINUTE);
  expect(screens).toEqual([SHOW_CONNECTION_ERROR]);
  network.connect();
  if (isUserBack) {
    returnToApp();
  }
  await tick(time);
  expect(screens).toEqual([SHOW_CONNECTION_ERROR, undefined]);
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
  stop();
});

it.each(["stall", "cut"] as const)(
  "tells of a server whose every socket ends in a %s, until it works",
  async (end) => {
    const first = await createTestRoot();
    await first.signIn("empty");
    const { root, network, tick } = await first.restart();
    // Breaks the network again whenever a connection opens, so no attempt lasts. `listen` returns
    // the function that ends this, which is why calling `mend` lets the next attempt succeed.
    const mend = root.connection.status.listen(ConnectionStatus.Open, () => network[end]());
    const screens: unknown[] = [];
    const stop = reaction(
      () => root.authNavigationHelper.route,
      (route) => screens.push(route?.kind),
    );
    // The pending screens may come and go with the attempts, so they are left out. The error
    // screen must appear exactly once in two minutes: reopening it for another failure would add a
    // second entry.
    const getScreens = () =>
      screens.filter((kind) => kind !== SHOW_PENDING_AUTH && kind !== SHOW_PENDING_CONNECTION);
    await tick(2 * MINUTE);
    expect(getScreens()).toEqual([SHOW_ACCOUNT_ERROR]);
    mend();
    await tick(MINUTE);
    expect(getScreens()).toEqual([SHOW_ACCOUNT_ERROR, undefined]);
    stop();
  },
);

it("lets a user stop waiting, and connects all the same as soon as it can", async () => {
  const first = await createTestRoot();
  await first.signIn("empty");
  const { root, network, connect, tick } = await first.restart();
  network.disconnect();
  await tick(1000);
  // Nothing enables the spawner again later in this test, yet the connection has to come back and
  // close the error screen.
  root.connectionSpawner.disable();
  await tick(MINUTE);
  expect(root.authNavigationHelper.route?.kind).toBe(SHOW_CONNECTION_ERROR);
  await connect();
  expect(root.authNavigationHelper.route).toBeUndefined();
});

it("connects at once with the PIN that is asked for after a long time without a network", async () => {
  const { root, network, signIn, tick } = await createTestRoot();
  await signIn("empty");
  network.disconnect();
  await tick(31 * MINUTE);
  expect(root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
  network.connect();
  await root.authClient.signInByPin("1234");
  await tick(1000);
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
});

it("keeps an authorised connection when its token runs out, and asks for the PIN once it is lost", async () => {
  const { root, network, signIn, connect, tick, returnToApp } = await createTestRoot();
  await signIn("empty");
  await tick(31 * MINUTE);
  expect(root.freshAccessTokenState.isStale).toBe(true);
  expect(root.authNavigationHelper.route).toBeUndefined();

  // Unlike `disconnect`, a cut leaves the network usable. The status stays closed for a whole
  // minute only because the stale token can't authorise a new connection before the PIN is
  // entered.
  network.cut();
  returnToApp();
  await tick(MINUTE);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Closed);
  expect(root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
  await root.authClient.signInByPin("1234");
  await connect();
});

it("drops the attempt that a token outlives, and connects again after the PIN", async () => {
  const { root, network, signIn, connect, tick } = await createTestRoot();
  await signIn("empty");
  // Stops 3 seconds before the token is 30 minutes old. The next ticks reach 29:59, where no
  // screen is open, and 30:03, where the PIN is asked for, so the expiry falls in the middle of an
  // attempt to reconnect.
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

it("closes the connection with the log-out and connects the next user by itself", async () => {
  const { root, network, signIn, tick } = await createTestRoot();
  await signIn("empty");
  const signedOut = root.authClient.signOut();
  // The cut comes before the log-out is awaited, so the loss meets a log-out in progress. It must
  // not start a reconnection for the user who is leaving.
  network.cut();
  await signedOut;
  await tick(MINUTE);
  expect(root.connectionState.latestStatus).toBe(ConnectionStatus.Closed);
  expect(root.authNavigationHelper.route).toEqual({ kind: WELCOME });
  await signIn("somebody else");
});

it("goes to another server with the next connection, not before", async () => {
  const { root, network, signIn, connect, tick } = await createTestRoot();
  await signIn("empty");
  await root.configuration.createEnvironment({ tovrinWalletJsonRpcUrl: "ws://other/ws" });
  await root.configuration.nextEnvironment();
  // Changing the environment leaves the open socket alone, even after a minute. Only the socket
  // opened after the cut, the second entry, uses the new address.
  await tick(MINUTE);
  expect(network.openedSockets).toHaveLength(1);
  network.cut();
  await connect();
  expect(network.openedSockets[1]).toMatch(/^ws:\/\/other\/ws\?/);
});
