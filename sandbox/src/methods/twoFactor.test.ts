/*
 * Drives two-factor authentication through a signed-in client against a sandbox with a manual
 * clock. Each test begins with start(), whose helpers compute one-time codes from the same secret
 * that the test registers and from the sandbox's clock, so the codes match without real waiting.
 * The tests cover switching on and off, the choice of protected actions, time tolerance, Telegram
 * delivery and signatures made by a device key.
 */
import { createPublicKey, generateKeyPairSync, sign, verify } from "node:crypto";
import { Secret, TOTP } from "otpauth";
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { ManualClock, signIn } from "../testing";

const SECRET = "JBFHX9CSUMMI2IFV";
/**
 * The id is the part that varies between tests, since linking a second, different id must fail.
 */
const telegram = (id: number) => ({ auth_result: JSON.stringify({ id, first_name: "Ann", hash: "x" }) });

/**
 * Returns the clock and the sandbox along with the client, because tests move time forward and act
 * on the account through sandbox.control.
 */
async function start() {
  const clock = new ManualClock();
  const sandbox = createSandbox({ clock });
  const client = await signIn(sandbox);
  const codeAt = (time: number) =>
    new TOTP({ secret: Secret.fromBase32(SECRET) }).generate({ timestamp: time });
  // Parameters for "accounts.totp.set": the code and its timestamp both come from the same moment.
  const code = (time = clock.now()) => ({ code: codeAt(time), utc_2fa: new Date(time).toISOString() });
  // Parameters that prove a protected action. Only the code follows the time argument, while
  // utc_2fa stays at the current moment, so a test can shift the code without also making the
  // timestamp stale.
  const proof = (time = clock.now()) => ({
    code_2fa: codeAt(time),
    utc_2fa: new Date(clock.now()).toISOString(),
  });
  return { clock, sandbox, client, code, proof };
}

it("protects the selected actions with one-time codes while two-factor authentication is on", async () => {
  const { client, code, proof } = await start();
  // The wrong code stands after the spread and replaces the correct one, while the timestamp stays
  // valid, so error 2009 comes from the code alone.
  await expect(
    client.call("accounts.totp.set", { ...code(), code: "000000", secret: SECRET }),
  ).rejects.toMatchObject({ code: 2009 });
  // The failed attempt stored nothing that blocks this one: the same secret can still be
  // registered.
  await client.call("accounts.totp.set", { ...code(), secret: SECRET });
  expect(await client.takeEvents()).toEqual(["account_info"]);
  expect(await client.call("accounts.totp.settings.get", {})).toMatchObject({
    channels: ["common"],
    required_actions: [
      "confirm_withdrawal",
      "set_limit",
      "manage_ips",
      "change_totp_settings",
      "delete_totp_key",
      "delete_account",
    ],
  });

  const entry = { ip: "::1", name: "Home", type: "black" } as const;
  // "manage_ips" is in the list of required actions above, so the same entry fails without proof
  // and passes with it.
  await expect(client.call("accounts.ip_settings.add", entry)).rejects.toMatchObject({ code: 2009 });
  await client.call("accounts.ip_settings.add", { ...entry, ...proof() });
  // Asks to unprotect two actions, but only "manage_ips" can be dropped. The list below still has
  // "confirm_withdrawal".
  await client.call("accounts.totp.settings.set", {
    included: ["exchange"],
    excluded: ["manage_ips", "confirm_withdrawal"],
    ...proof(),
  });
  // Needs no proof any more, as "manage_ips" was just excluded.
  await client.call("accounts.ip_settings.add", { ...entry, ip: "::2" });
  const { actions } = await client.call("accounts.totp.settings.get", {});
  expect(actions.filter(({ enabled }) => enabled).map(({ type }) => type)).toEqual([
    "confirm_withdrawal",
    "exchange",
    "set_limit",
  ]);

  await client.call("accounts.totp.delete", proof());
  expect((await client.call("accounts.update", {})).totp_settings).toEqual({ channels: {} });
  // With two-factor authentication already off, deletion fails with 2008 and not with the
  // wrong-code error 2009.
  await expect(client.call("accounts.totp.delete", {})).rejects.toMatchObject({ code: 2008 });
});

it("lets another account use a phone's biometrics once the first account no longer uses them", async () => {
  const { sandbox, client, code, proof } = await start();
  await client.call("accounts.totp.set", { ...code(), secret: SECRET });
  // The same public key stands for one phone, and here it becomes tied to the first account.
  await client.call("accounts.biometrics.2fa.add", { ...proof(), public_key: "key" });
  const next = await signIn(sandbox, "demo");
  // Kept as a function because the identical request is sent twice: it is refused while the first
  // account uses the key, and accepted after that account switches two-factor authentication off.
  const add = () => next.call("accounts.biometrics.sign_in.add", { pin: "1234", public_key: "key" });
  await expect(add()).rejects.toMatchObject({ code: 2011 });
  await client.call("accounts.totp.delete", proof());
  expect(await add()).toMatchObject({ has_sign_in_biometrics: true });
});

it("accepts a one-time code 30 seconds early or late, but not a minute late", async () => {
  const { clock, client, code, proof } = await start();
  await client.call("accounts.totp.set", { ...code(), secret: SECRET });
  const check = (params: ReturnType<typeof proof>) =>
    client.call("accounts.biometrics.2fa.add", { public_key: "key", ...params });
  // One step of 30 seconds to either side passes. At 60 seconds the code is two steps old and
  // gives 2009.
  await check(proof(clock.now() - 30_000));
  await check(proof(clock.now() + 30_000));
  await expect(check(proof(clock.now() - 60_000))).rejects.toMatchObject({ code: 2009 });
  // Here the code is current and only the timestamp is old, by 5 * 60,001 = 300,005 ms, just over
  // five minutes. That gives 2010, which separates a stale timestamp from a wrong code.
  const late = { ...proof(), utc_2fa: new Date(clock.now() - 5 * 60_001).toISOString() };
  await expect(check(late)).rejects.toMatchObject({ code: 2010 });
});

it("sends codes through Telegram only after the user has linked an account and started the bot", async () => {
  const { clock, sandbox, client, code } = await start();
  // The secret is passed each time because the account has none stored until "accounts.totp.set"
  // succeeds.
  const send = () =>
    client.call("accounts.totp.channels.send_code", { secret: SECRET, check_throttle: true });
  // Without a Telegram channel there is nowhere to send to, so the result is an empty list and not
  // an error.
  expect((await send()).messages).toEqual([]);
  // Allowed without a code because two-factor authentication is still off.
  await client.call("accounts.totp.channels.set", { add_to_channels: ["telegram"] });
  expect((await send()).messages).toEqual([{ channel: "telegram", error: { code: "unknown_error" } }]);

  await client.call("accounts.telegram.link", telegram(42));
  // The account_info event reaches the client before the answer to the call that caused it.
  expect(client.log.slice(-2)).toEqual(["account_info", "accounts.telegram.link"]);
  const chat = { account: "user-1" };
  // Neither a bot that was never started nor a blocked one can deliver. These failed sends must
  // not start the pause either, or the successful send below would be throttled.
  for (const bot of [undefined, "blocked"] as const) {
    sandbox.control.telegram({ ...chat, bot });
    expect((await send()).messages).toEqual([{ channel: "telegram", error: { code: "unknown_error" } }]);
  }
  sandbox.control.telegram({ ...chat, bot: "started" });
  expect(await send()).toEqual({ messages: [{ channel: "telegram" }], interval: 60 });
  const sent = code();
  // Called without a bot state, the control returns the codes that the chat has received.
  expect(sandbox.control.telegram(chat)).toEqual({ codes: [sent.code] });
  clock.advance(20_000);
  // 20 of the 60 seconds have passed, so 40 remain.
  expect(await send()).toMatchObject({ messages: [{ error: { code: "throttled" } }], interval: 40 });
  // The throttled call delivered nothing, so there is still one push.
  expect(sandbox.control.pushes().filter(({ kind }) => kind === "telegram")).toHaveLength(1);

  clock.advance(4 * 60_000);
  // The Telegram code is now 4 minutes 20 seconds old and is still accepted for the "telegram"
  // channel, far beyond the 30 seconds allowed to an app's code. Only the code is old; utc_2fa is
  // current.
  await client.call("accounts.totp.set", { ...code(), code: sent.code, channel: "telegram", secret: SECRET });
  await client.call("accounts.totp.set", { ...code(), channel: "common" });
  const account = await client.call("accounts.update", {});
  expect(Object.keys(account.totp_settings.channels ?? {})).toEqual(["telegram", "common"]);
  await client.call("accounts.totp.channels.set", { delete_from_channels: ["telegram"] });
  // "telegram" was removed just before, so "common" is the last channel and must stay.
  await expect(
    client.call("accounts.totp.channels.set", { delete_from_channels: ["common"] }),
  ).rejects.toMatchObject({ code: -32602 });
});

it("requires a one-time code before it sends codes to a newly linked Telegram account", async () => {
  const { sandbox, client, code } = await start();
  await client.call("accounts.totp.set", { ...code(), secret: SECRET });
  await client.call("accounts.telegram.link", telegram(1));
  sandbox.control.telegram({ account: "user-1", bot: "started" });
  // "common" is already on, so "telegram" is what makes the first call fail. One new channel is
  // enough to reject the whole request.
  const add = () => client.call("accounts.totp.channels.set", { add_to_channels: ["common", "telegram"] });
  await expect(add()).rejects.toMatchObject({ code: 2009 });
  const send = () => client.call("accounts.totp.channels.send_code", {});
  // The rejected request added no channel, so nothing is sent.
  expect((await send()).messages).toEqual([]);

  // Confirming a code is the way to add a channel now. After it, add() passes because both
  // channels are already present.
  await client.call("accounts.totp.set", { ...code(), channel: "telegram" });
  await add();
  expect((await send()).messages).toEqual([{ channel: "telegram" }]);
  // Linking the same Telegram id again is harmless, but a different id is refused.
  await client.call("accounts.telegram.link", telegram(1));
  await expect(client.call("accounts.telegram.link", telegram(2))).rejects.toMatchObject({ code: -32602 });
});

it.each([
  ["RSA", generateKeyPairSync("rsa", { modulusLength: 2048 })],
  ["EC", generateKeyPairSync("ec", { namedCurve: "P-256" })],
])("accepts a signature with the device's %s key instead of a code", async (_, { publicKey, privateKey }) => {
  const { clock, client, code, proof } = await start();
  await client.call("accounts.totp.set", { ...code(), secret: SECRET });
  // The device registers its key as base64 of the DER-encoded SPKI form, for RSA and EC alike.
  const public_key = publicKey.export({ type: "spki", format: "der" }).toString("base64");
  expect(await client.call("accounts.biometrics.2fa.add", { ...proof(), public_key })).toEqual({
    has_sign_in_biometrics: false,
    has_2fa_biometrics: true,
  });

  const action = "accounts.ip_settings.clear";
  const order = await client.call("accounts.biometry.get_action_payload", { action });
  // The first frame the client received carries the server's public key.
  const [init] = client.frames as { params: { server_public_key: string } }[];
  // A JWK holds its key bytes in base64url, so the standard base64 has to be converted.
  const x = Buffer.from(init?.params.server_public_key ?? "", "base64").toString("base64url");
  const serverKey = createPublicKey({ key: { kty: "OKP", crv: "Ed25519", x }, format: "jwk" });
  const signature = Buffer.from(order.server_signature, "base64");
  // The algorithm is null because Ed25519 has its hash built in. The server signs the decoded
  // payload bytes.
  expect(verify(null, Buffer.from(order.payload, "base64"), serverKey, signature)).toBe(true);

  // Unlike the server, the device signs the base64 text of the payload as it stands, without
  // decoding it.
  const biometry_signature = sign("sha256", Buffer.from(order.payload), privateKey).toString("base64");
  const signed = { ...order, biometry_signature };
  await client.call("accounts.ip_settings.clear", { type: "white", ...signed });
  const forged = { ...signed, biometry_signature: Buffer.from("forged").toString("base64") };
  // The first case has the right order with a wrong signature; the second has a genuine signature
  // for a different action. Both must count as a wrong code.
  for (const [method, params] of [
    ["accounts.ip_settings.clear", { type: "white", ...forged }],
    ["accounts.delete", signed],
  ] as const) {
    await expect(client.call(method, params)).rejects.toMatchObject({ code: 2009 });
  }
  // Moves 300,005 ms ahead, just over five minutes, after which the signature that worked above is
  // refused.
  clock.advance(5 * 60_001);
  await expect(client.call(action, { type: "white", ...signed })).rejects.toMatchObject({ code: 2009 });
});
