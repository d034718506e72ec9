/*
 * Tests a whole sandbox from the outside: first over a real port next to an in-process client,
 * then across restarts that share a state file. The second test closes each sandbox before it
 * creates the next one, because closing writes the state that the next one loads.
 */
import { mkdtempSync, readdirSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, it, onTestFinished } from "vitest";
import { WebSocket } from "ws";
import { createSandbox } from "./createSandbox";
import { connect, ManualClock, signIn, TestClient } from "./testing";

it("serves clients in the same process and clients that connect over the network", async () => {
  const sandbox = createSandbox();
  const { url, wsUrl } = await sandbox.listen();
  const near = await signIn(sandbox);

  const socket = new WebSocket(wsUrl);
  // Frames can't be sent before the socket is open.
  await new Promise((resolve) => socket.addEventListener("open", resolve));
  // Joins the same test client to a real socket, so that both kinds of connection are used in the
  // same way.
  const far = new TestClient((frame) => socket.send(frame));
  socket.onmessage = ({ data }) => far.receive(String(data));
  const { access_token } = await (await fetch(`${url}dev/v1/tokens?account=user-1&device_id=phone-2`)).json();
  await far.call("accounts.auth", { token: access_token });

  // Equal wallets show that both clients reach the same account in the same sandbox.
  expect(await far.call("wallets.list", {})).toEqual(await near.call("wallets.list", {}));
  // A second sandbox on the same port must reject with the system's error rather than hang or
  // crash.
  await expect(createSandbox().listen({ port: Number(new URL(url).port) })).rejects.toMatchObject({
    code: "EADDRINUSE",
  });
  await sandbox.close();
  await expect(fetch(url)).rejects.toThrow();
});

it("keeps accounts, sessions and pending withdrawals after a restart", async () => {
  const folder = mkdtempSync(join(tmpdir(), "sandbox-"));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const stateFile = join(folder, "state.json");
  // Both sandboxes share this clock, so time stands still between the stop and the restart.
  const clock = new ManualClock();
  const before = createSandbox({ clock, stateFile });
  const { access_token } = before.control.tokens({ account: "demo2fa", device_id: "phone" });
  const client = await connect(before);
  await client.call("accounts.auth", { token: access_token });
  const { id } = await client.call("wallets.withdrawals.create", {
    wallet_id: "demo2fa-1",
    amount: "0.01",
    batch: true,
    address: "bc1qoutsideoutsideoutside",
    currency: "BTC",
    network: "bitcoin:main",
  });
  const { code } = before.control.code({ account: "demo2fa" });
  // The time sent along must come from the manual clock, not from the real one.
  const utc_2fa = new Date(clock.now()).toISOString();
  await client.call("wallets.withdrawals.confirm", { withdrawal_id: id, code_2fa: code, utc_2fa });
  // The withdrawal is confirmed but not yet completed when the sandbox stops.
  await before.close();

  const after = createSandbox({ clock, stateFile });
  const again = await connect(after);
  // The old token is still accepted, because the keys and the session are in the state file.
  await again.call("accounts.auth", { token: access_token });
  // The withdrawal can complete only if the new sandbox has scheduled its remaining steps again.
  clock.advance(25_000);
  const { transaction } = await again.call("wallets.transactions.get", { transaction_id: String(id) });
  expect(transaction.info.withdraw?.status).toBe("completed");
  await after.close();

  // Text cut off in the middle isn't valid JSON. The sandbox must start anyway, set the old file
  // aside under another name and write a new one when it closes.
  writeFileSync(stateFile, '{"version":');
  await createSandbox({ clock, stateFile }).close();
  expect(readdirSync(folder).sort()).toEqual(["state.json", "state.json.unreadable"]);
});
