/*
 * Plays through an absence of the user for `foregroundCheck`, with a fresh app root for each row.
 * An absence counts only above 30 seconds, so the row with 29 seconds keeps even a stalled
 * connection, while the same stall after 31 seconds leads to a second one.
 */
import { expect, it } from "vitest";
import { createTestRoot, type TestRoot } from "../../testing";

const FILE = { filedata: "", document_type: "passport" } as const;

/** How long the user is away, what happens meanwhile, and whether the connection is another one afterwards. */
it.each<[string, number, (app: TestRoot) => unknown, { reloadCount: number; connection: string }]>([
  ["has what is on screen loaded again", 31_000, () => {}, { reloadCount: 1, connection: "1" }],
  [
    "leaves all as it is after a moment",
    29_000,
    ({ network }) => network.stall(),
    { reloadCount: 0, connection: "1" },
  ],
  [
    "replaces a dead connection",
    31_000,
    ({ network }) => network.stall(),
    { reloadCount: 1, connection: "2" },
  ],
  [
    "leaves the connection to a file that is on its way",
    31_000,
    ({ root, server }) => {
      // The server never answers this upload, so it's still pending when the user returns, and the
      // check reloads the screens without sending its own call.
      server.ignoreNext("accounts.documents.upload");
      void root.tovrinWalletJsonRpcClient.call("accounts.documents.upload", FILE);
      server.ignoreNext("accounts.totp.settings.get");
    },
    { reloadCount: 1, connection: "1" },
  ],
])("%s", async (_, absence, happen, outcome) => {
  const app = await createTestRoot();
  const { root, signIn, leave, returnToApp, tick } = app;
  await signIn("empty");
  happen(app);
  leave();
  await tick(absence);
  returnToApp();
  // The check gives its call 5000 ms, so a dead connection is noticed and replaced within this
  // time.
  await tick(6000);
  expect({ reloadCount: root.foregroundCheck.reloadCount, connection: root.connection.getId() }).toEqual(
    outcome,
  );
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
});
