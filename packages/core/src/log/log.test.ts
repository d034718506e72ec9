/*
 * Tests the debug log from end to end. Most tests create an app root, turn logging on, cause
 * traffic or send events by hand, and compare the bodies of the resulting records. They check that
 * secrets are masked, that records have the expected format and order, and that the console output
 * and the export work. Logging starts turned off, so each test that needs records has to toggle it
 * first.
 */
import { BusImpl, REQUEST, RESPONSE } from "common";
import { expect, it, vi } from "vitest";
import { createTestRoot } from "../testing";
import { LocationSourceLogBridgeService, MessagingLogBridgeService } from ".";

async function openLog() {
  const app = await createTestRoot();
  // Reads the records anew on each call, so a test can compare the log before and after a step.
  const getBodies = () => app.root.log.records.map(({ content }) => content.body);
  return { ...app, getBodies };
}

it("records network traffic without secrets while logging is turned on", async () => {
  const { root, signIn, getBodies, server } = await openLog();
  await signIn("demo");
  // The first sign-in leaves no records, because logging is still off. Signing out then lets the
  // second one send the same traffic again.
  expect(getBodies()).toEqual([]);
  await root.authClient.signOut();
  root.debug.toggleLog();
  await signIn("demo");
  const bodies = getBodies();
  const text = bodies.join("\n");
  expect(text).toContain('"method": "accounts.auth"');
  // "eyJ" is how the Base64 form of a JSON object that starts with `{"` begins, as in a JWT, so
  // this finds tokens wherever they appear.
  expect(text).not.toMatch(/"1234"|eyJ/);
  expect(text).toMatch(
    /^--> \{\n {2}"jsonrpc": "2.0",\n {2}"method": "accounts.auth",\n {2}"params": \{\n {4}"token": "\*\*\*"/m,
  );

  const request = bodies.findIndex((body) => / POST .*auth\/sign_in\n\{.*"pin":"\*\*\*"/.test(body));
  // The first word of the request's record, such as "#3". The response and its body must carry the
  // same number and follow directly.
  const number = bodies[request]?.split(" ")[0];
  expect(bodies[request + 1]).toMatch(new RegExp(`^${number} 200 `));
  expect(bodies[request + 2]).toMatch(new RegExp(`^${number} \\{.*"access_token":"\\*\\*\\*"`));
  expect(bodies).toContainEqual(expect.stringMatching(/^#\d+ Connecting\nws/));
  expect(bodies).toContainEqual(expect.stringMatching(/^#\d+ Open$/));

  // Turning logging off keeps the existing records. The event sent next must not add one.
  root.debug.toggleLog();
  server.event({ account: "demo", event: { type: "account_info", data: {} } });
  expect(getBodies()).toEqual(bodies);
  root.log.reset();
  expect(getBodies()).toEqual([]);
});

it("records that a document was uploaded, but not its content", async () => {
  const { root, signIn, getBodies } = await openLog();
  root.debug.toggleLog();
  await signIn("demo");
  await root.accountDocumentManager.uploadFile("TEVBSw==", "passport", "ann-lee.jpg");
  await root.accountDocumentManager.refresh();
  const text = getBodies().join("\n");
  expect(text).toContain('"method": "accounts.documents.upload"');
  // Leaves out the padding at the end, so the content is found with or without it.
  expect(text).not.toContain("TEVBSw");
});

it("formats each kind of record", async () => {
  const { root, device, getBodies, network, tick } = await openLog();
  root.debug.toggleLog();
  const { io } = root.http;
  // Without `init`, the request is logged as GET. The token in the query is masked, while `x=1`
  // stays.
  io.send(REQUEST, { correlationId: 1, input: "https://a.example/?token=abc&x=1" });
  io.send(REQUEST, { correlationId: 2, input: "/b", init: { method: "POST", body: new FormData() } });
  io.send(RESPONSE, { correlationId: 2, response: { status: 204, statusText: "" } as Response });
  root.log.write({ body: 'Signed in with {"idToken":"abc","name":"Ann"}' });

  // Has to be set before `subscribe`, which asks for the initial link right away.
  device.initialLink = "com.tovrinwallet://wallets";
  new LocationSourceLogBridgeService(root, root.locationSource).subscribe();
  // Lets the pending lookup of the initial link finish, so that its record comes before that of
  // the next link.
  await tick(0);
  root.locationSource.updates.send("");
  const income = new BusImpl<[{ id: string; message: { title: string } }]>();
  new MessagingLogBridgeService({ log: root.log, messaging: { income } }).subscribe();
  income.send({ id: "7", message: { title: "Deposit" } });
  expect(getBodies()).toEqual([
    "#1 GET https://a.example/?token=***&x=1",
    "#2 POST /b",
    "#2 204 ",
    'Signed in with {"idToken":"***","name":"Ann"}',
    "Initial Dynamic Link:\ncom.tovrinwallet://wallets",
    "Dynamic Link:",
    '{\n  "id": "7",\n  "message": {\n    "title": "Deposit"\n  }\n}',
  ]);

  root.log.reset();
  // With the network down the socket can't open, which produces the error and close records
  // without an Open between them.
  network.disconnect();
  root.http.createWebSocket("ws://a.example");
  await tick(1);
  expect(getBodies()).toEqual([
    expect.stringMatching(/^#\d+ Connecting\nws:\/\/a\.example$/),
    expect.stringMatching(/^#\d+ ERROR\n\{/),
    expect.stringMatching(/^#\d+ Closed$/),
  ]);
});

it("writes network traffic to the console without secrets if a developer has turned this on", async () => {
  const { root, signIn } = await openLog();
  const log = vi.spyOn(console, "log").mockImplementation(() => {});
  // The variable is read on each write, so setting it after the root was created still works.
  vi.stubEnv("EXPO_PUBLIC_CONSOLE_LOG", "1");
  await signIn("demo");
  vi.unstubAllEnvs();
  // Collects the output before the spy is restored, because restoring can clear its recorded
  // calls.
  const text = log.mock.calls.join("\n");
  log.mockRestore();
  expect(text).toContain('"method": "accounts.auth"');
  expect(text).not.toMatch(/"1234"|eyJ/);
  // Console output doesn't depend on the log setting. Logging is off here, so nothing is stored.
  expect(root.log.records).toEqual([]);
});

it("exports all records as one text, with times in UTC", async () => {
  const { root, device } = await openLog();
  expect(root.logExporter.getContent(root.log)).toBe("```\n\n```");
  root.debug.toggleLog();
  root.log.write({ body: "one\ntwo" });
  root.log.write({ body: "three" });
  // The records remain after logging is turned off, so the export still contains both.
  root.debug.toggleLog();
  await root.logExporter.share();
  // The test clock stands still, so both records have this time.
  const time = "2025-01-15T12:00:00.000Z";
  expect(device.sharedTexts).toEqual([`\`\`\`\n${time}\none\ntwo\n${time}\nthree\n\`\`\``]);
});
