/*
 * Tests profile changes, deletion, sessions and push messages through signed-in clients. Each test
 * creates its own sandbox, so no state passes between them. The arguments of `signIn` set the
 * scene: one user on two devices has two sessions, while two users on one device share a phone.
 */
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { signIn } from "../testing";

it("changes the user's profile, and notifies their other devices", async () => {
  const sandbox = createSandbox();
  const phone = await signIn(sandbox, "user-1", "phone");
  const tablet = await signIn(sandbox, "user-1", "tablet");
  await phone.call("accounts.update", { tags: ["a", "", "b"] });
  const account = await phone.call("accounts.update", { name: " Ann ", tags: ["b", "c"], base_fiat: "CHF" });
  // Tags add up over both calls. The first adds "a" and "b" without the empty one, and the second
  // adds only "c", because "b" is already there.
  expect(account).toMatchObject({ name: " Ann ", tags: ["a", "b", "c"], base_fiat: "CHF" });
  // The phone made the change and has it in the answer, so only the tablet gets an event, with
  // just the members that were in the request.
  expect(await phone.takeEvents()).toEqual([]);
  expect(tablet.events.at(-1)?.data).toEqual({ name: " Ann ", tags: ["a", "b", "c"], base_fiat: "CHF" });

  // The first id fits the pattern and is refused because it's taken, the second fails the pattern
  // because of its spaces, and the last two aren't known currencies of their kind. All must give
  // the same code.
  for (const wrong of [
    { user_id: "DEMO" },
    { user_id: "a b c" },
    { base_fiat: "BTC" },
    { base_crypto: "?" },
  ]) {
    await expect(phone.call("accounts.update", wrong)).rejects.toMatchObject({ code: -32602 });
  }
});

it("deletes an account only if it has no money left", async () => {
  const sandbox = createSandbox();
  const rich = await signIn(sandbox, "demo");
  await expect(rich.call("accounts.delete", {})).rejects.toMatchObject({ code: 2012 });

  const phone = await signIn(sandbox, "empty", "phone");
  const tablet = await signIn(sandbox, "empty", "tablet");
  await phone.call("accounts.delete", {});
  // The phone's connection stays open but is signed out, whereas the tablet's is closed.
  await expect(phone.call("wallets.list", {})).rejects.toMatchObject({ code: 2001 });
  expect(tablet.isClosed).toBe(true);
  const newcomer = await signIn(sandbox, "empty", "phone");
  // Signing in with the deleted name creates a fresh account with its starting wallets.
  expect(await newcomer.call("wallets.list", {})).toHaveLength(3);
});

it("signs another device out when the user ends its session", async () => {
  const sandbox = createSandbox();
  const phone = await signIn(sandbox, "user-1", "phone");
  const tablet = await signIn(sandbox, "user-1", "tablet");
  const sessions = await phone.call("sessions.list");
  // The phone asks, so the second entry is its own, and `sessions[0]` below is the tablet's.
  expect(sessions.map(({ is_current_session }) => is_current_session)).toEqual([false, true]);
  await phone.call("sessions.delete", { session_id: sessions[0]?.id });
  expect(tablet.isClosed).toBe(true);
  expect(await phone.call("sessions.list")).toHaveLength(1);
});

it("sends a phone only the push messages of the user who signed in last", async () => {
  const sandbox = createSandbox();
  const first = await signIn(sandbox, "user-1", "phone");
  const second = await signIn(sandbox, "user-2", "phone");
  for (const client of [first, second]) {
    // Both users register the same token, so the second registration takes it away from the first
    // user's session.
    await client.call("accounts.register_fcm", { token: "push-1", version: 1 });
  }
  const deposit = (account: string) =>
    sandbox.control.deposit({ wallet_id: sandbox.control.wallets({ account })[0]?.id ?? "", amount: "1" });
  deposit("user-1");
  expect(sandbox.control.pushes()).toEqual([]);
  deposit("user-2");
  const [push] = sandbox.control.pushes();
  expect(JSON.parse(push?.data.message ?? "")).toMatchObject({
    name: "wallet_deposit",
    body: "+1 BTC",
    url: expect.stringMatching(/^com\.tovrinwallet:\/\/transaction\/\w/),
    group: { id: "wallet_deposit" },
  });
  const messages = await sandbox.fetch("http://localhost/dev/v1/push_messages?token=push-1");
  const firstMessage = await messages.body?.getReader().read();
  // The stream uses the format of server-sent events, in which a blank line ends each message.
  expect(new TextDecoder().decode(firstMessage?.value)).toBe(`data: ${JSON.stringify(push?.data)}\n\n`);

  const { settings } = await second.call("logs.get_settings");
  const transactions = { exclude: false, exclude_messages: ["wallet_deposit"], log_level: 10 };
  await second.call("logs.update_settings", {
    settings: { ...settings, groups: { ...settings.groups, transactions } },
  });
  deposit("user-2");
  // Excluding the message stops its push but not its log entry: there is still one push, while the
  // log counts both deposits to this user.
  expect(sandbox.control.pushes()).toHaveLength(1);
  const { items, total } = await second.call("logs.find", { limit: 1, order_by: ["-timestamp"] });
  expect([items[0]?.message_id, total]).toEqual(["wallet_deposit", 2]);
});
