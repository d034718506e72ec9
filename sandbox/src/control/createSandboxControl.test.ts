/*
 * Tests the control commands through both of their entrances, the HTTP paths under `dev/v1` and
 * the `control` object, and checks the effects as a signed-in client sees them. A manual clock
 * lets the tests step through delays without waiting.
 */
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import type { Sandbox } from "../Sandbox";
import { ManualClock, signIn, waitForMessages } from "../testing";

async function post(sandbox: Sandbox, name: string, body: object) {
  const response = await sandbox.fetch(`http://localhost/dev/v1/${name}`, {
    method: "POST",
    body: JSON.stringify(body),
  });
  return { status: response.status, body: await response.json() };
}

it("simulates a requested failure, then works normally again", async () => {
  const clock = new ManualClock();
  const sandbox = createSandbox({ clock });
  const client = await signIn(sandbox);
  const ask = () => client.call("wallets.list", {});
  await post(sandbox, "fault", { target: "wallets.list", kind: "error", error: { code: 2004 }, times: 2 });
  await expect(ask()).rejects.toMatchObject({ code: 2004 });
  await expect(ask()).rejects.toMatchObject({ code: 2004 });
  // The two errors have used up the fault, so the third call gets the real list.
  expect(await ask()).toHaveLength(3);

  await post(sandbox, "fault", { target: "wallets.list", kind: "answer", answer: [null] });
  expect(await ask()).toEqual([null]);

  const answers: string[] = [];
  // Records the order in which answers arrive. The promise isn't awaited, because the silent
  // request never settles.
  const listen = (name: string) => void ask().then(() => answers.push(name));
  sandbox.control.fault({ target: "wallets.list", kind: "silence" });
  listen("silent");
  // Let the request reach the server before the next fault is added, so that each fault meets the
  // request meant for it.
  await waitForMessages();
  sandbox.control.fault({ target: "wallets.list", kind: "delay", ms: 500 });
  listen("late");
  await waitForMessages();
  // The hold applies only to requests that arrive from now on. The late answer is already waiting
  // for its own timer.
  const release = sandbox.control.hold("wallets.list");
  listen("held");
  await waitForMessages();
  expect(answers).toEqual([]);
  clock.advance(500);
  await waitForMessages();
  expect(answers).toEqual(["late"]);
  release();
  // This call is answered after the held one, so once it settles, the held answer has arrived too.
  await ask();
  expect(answers).toEqual(["late", "held"]);

  // REST faults are matched by path without a leading slash, and their error codes are texts. The
  // fault is used up after one request, so the second one succeeds.
  sandbox.control.fault({ target: "api/v1/news", kind: "error", error: { code: "token_invalid" } });
  expect((await sandbox.fetch("http://sandbox/api/v1/news")).status).toBe(400);
  expect((await sandbox.fetch("http://sandbox/api/v1/news")).status).toBe(200);
});

it("restores the original data after a reset", async () => {
  const sandbox = createSandbox({ clock: new ManualClock() });
  // Reading the wallets creates an account that doesn't exist yet, so after the reset this also
  // checks that both accounts are created again with the same data.
  const read = () => ["demo", "user-1"].map((account) => sandbox.control.wallets({ account }));
  const first = read();
  const client = await signIn(sandbox, "demo");
  sandbox.control.deposit({ wallet_id: "demo-1", amount: "1" });
  // Proves that the deposit changed something, as otherwise the comparison after the reset would
  // mean nothing.
  expect(read()).not.toEqual(first);
  await post(sandbox, "reset", {});
  await waitForMessages();
  expect(client.isClosed).toBe(true);
  expect(read()).toEqual(first);
});

it("rejects control commands with invalid parameters", async () => {
  const sandbox = createSandbox();
  // Covers an unknown id, a negative amount, a missing member and a member of the wrong type. Each
  // must be answered with status 400.
  for (const [name, body] of [
    ["deposit", { wallet_id: "?", amount: "1" }],
    ["deposit", { wallet_id: "demo-1", amount: "-1" }],
    ["withdrawal", { transaction_id: "?", status: "completed" }],
    ["clock", {}],
    ["account", { account: "demo", patch: { tags: 5 } }],
  ] as const) {
    expect((await post(sandbox, name, body)).status).toBe(400);
  }
});
