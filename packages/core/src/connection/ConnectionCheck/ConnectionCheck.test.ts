/*
 * Runs the whole app root through an absence of the user and compares the reload count and the
 * connection id afterwards. The absences of 29 and 31 seconds lie on either side of the 30-second
 * limit in the service. Each row gets a root of its own, so the first connection has the id "1"
 * and a replacement has "2".
 */
import { expect, it } from "vitest";
import { createTestRoot, type TestRoot } from "../../testing";

const FILE = { filedata: "", document_type: "passport" } as const;

/**
 * Each row says how long the user is away, what happens in the meantime, and the result: how often the screens were
 * reloaded, and the id of the connection.
 */
it.each<[string, number, (app: TestRoot) => unknown, { reloadCount: number; connection: string }]>([
  [
    "reloads the screens if the user was away for a long time",
    31_000,
    () => {},
    { reloadCount: 1, connection: "1" },
  ],
  [
    "doesn't reload the screens if the user was away for a short time",
    29_000,
    ({ network }) => network.stall(),
    { reloadCount: 0, connection: "1" },
  ],
  [
    "replaces a dead connection when the user returns to the app",
    31_000,
    ({ network }) => network.stall(),
    { reloadCount: 1, connection: "2" },
  ],
  [
    "keeps the connection while a file is being uploaded",
    31_000,
    ({ root, server }) => {
      // The unanswered upload stays pending, since its limit of five minutes is far longer than
      // the 37 seconds that the test covers. `isUploading` is therefore true during the check.
      server.ignoreNext("accounts.documents.upload");
      void root.tovrinWalletJsonRpcClient.call("accounts.documents.upload", FILE);
      server.ignoreNext("sessions.list");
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
  // Longer than the 5000 ms that the check waits for an answer, which leaves a second for the new
  // connection to open.
  await tick(6000);
  expect({ reloadCount: root.connectionCheck.reloadCount, connection: root.connection.getId() }).toEqual(
    outcome,
  );
  expect(root.appStateHelper.isReadyToMakeRequests).toBe(true);
});
