/*
 * Sends sign-in requests to a fresh sandbox in each test and checks the result in the answers and
 * through a connected client that calls account methods. The helpers fill in the fields that
 * describe a device, and the pre-sign-in helper supplies the multi-factor token that the later
 * steps need. Tests about lockouts and expiry pass in a clock that they move forward themselves,
 * so they don't have to wait.
 */
import type { PreSignInAnswer } from "api";
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { signJwt } from "../domain/jwt";
import type { Sandbox } from "../Sandbox";
import { connect, ManualClock, signIn } from "../testing";

const MINUTE = 60_000;

interface Answer {
  status: number;
  body: Record<string, string> & { data?: Record<string, string> };
}

/**
 * The visitor's fields are spread first, so a test can replace them through `body`.
 */
async function post(sandbox: Sandbox, path: string, body: object): Promise<Answer> {
  const visitor = { platform: "ANDROID", device_id: "phone-1", device_name: "Pixel" };
  const response = await sandbox.fetch(`http://sandbox/api/v1/auth/${path}`, {
    method: "POST",
    body: JSON.stringify({ ...visitor, ...body }),
  });
  return { status: response.status, body: await response.json() };
}

/**
 * `user-1` isn't a JWT, so it becomes the user id as it stands. Refusals come back through the
 * same cast, which is why a test can look for `code` in the result.
 */
async function preSignIn(sandbox: Sandbox, token = "user-1", more = {}): Promise<PreSignInAnswer> {
  const { body } = await post(sandbox, "pre_sign_in", { provider: "google", lang: "en", token, ...more });
  return body as unknown as PreSignInAnswer;
}

it("creates an account at the first sign-in, and asks for the account's PIN from then on", async () => {
  const sandbox = createSandbox();
  const first = await preSignIn(sandbox);
  expect(first).toMatchObject({ is_new: true, has_pin: false, has_sign_in_biometrics: false });
  const token = { multi_factor_token: first.multi_factor_token };
  // A new account has no PIN to compare with, so the answer is a code of its own and not that of a
  // wrong PIN.
  expect(await post(sandbox, "sign_in", { ...token, pin: "1234" })).toMatchObject({
    status: 400,
    body: { code: "pin_not_set" },
  });
  const { body: tokens } = await post(sandbox, "set_pin", { ...token, pin: "1234" });
  expect(Object.keys(tokens)).toEqual(["access_token", "refresh_token"]);
  // The multi-factor token is still accepted after its first use. What stops the second call is
  // the PIN that the account now has.
  expect((await post(sandbox, "set_pin", { ...token, pin: "9999" })).body.code).toBe("pin_already_set");

  const again = await preSignIn(sandbox);
  expect(again).toMatchObject({ has_pin: true });
  // The field is left out for a known user, not set to false.
  expect(again).not.toHaveProperty("is_new");
  const client = await connect(sandbox);
  const account = await client.call("accounts.auth", { token: tokens.access_token ?? "" });
  expect(account).toMatchObject({ base_fiat: "USD", base_crypto: "BTC", tfa: false, email: "" });
  expect((await client.call("wallets.list", {})).map(({ currency }) => currency)).toEqual([
    "BTC",
    "ETH",
    "USDT",
  ]);
});

it("treats Google and Apple identities with the same e-mail address as one user", async () => {
  const sandbox = createSandbox();
  // The secret can be any text, because sign-in reads the claims without checking the signature.
  const idToken = (sub: string) =>
    signJwt({ sub, email: "ann@example.com" }, "the secret of Google or Apple");
  expect(await preSignIn(sandbox, idToken("google-7"))).toHaveProperty("is_new");
  // The two `sub` values differ, so only the shared e-mail address can lead to the existing
  // account.
  expect(await preSignIn(sandbox, idToken("apple-7"), { provider: "apple" })).not.toHaveProperty("is_new");
});

// A `sub` that isn't a string is read as an empty user id, and an empty id is refused. All six
// cases therefore end with the same code.
it.each([undefined, "", null, 7, {}, ["demo"]])(
  "rejects a sign-in token with the invalid user id %j",
  async (sub) => {
    const token = signJwt({ sub }, "the secret of Google or Apple");
    expect(await preSignIn(createSandbox(), token)).toMatchObject({ code: "token_invalid" });
  },
);

it("rejects every PIN for five minutes after five wrong attempts in a row", async () => {
  const clock = new ManualClock();
  const sandbox = createSandbox({ clock });
  sandbox.control.account({ account: "user-1", patch: { pin: "1234" } });
  const client = await signIn(sandbox);
  const { multi_factor_token } = await preSignIn(sandbox);
  const attempt = async (pin: string) => (await post(sandbox, "sign_in", { multi_factor_token, pin })).body;

  // Wrong attempts one to four are refused without `data`. The fifth, below, is the one that
  // brings the time of the next allowed attempt.
  for (let wrong = 1; wrong < 5; wrong += 1) {
    expect(await attempt("0000")).not.toHaveProperty("data");
  }
  // Can be compared exactly, because the clock stands still until the test advances it.
  const until = new Date(clock.now() + 5 * MINUTE).toISOString();
  expect(await attempt("0000")).toMatchObject({ code: "pin_invalid", data: { next_allowed_attempt: until } });
  // Even the right PIN fails now, and in a different method, so the lock belongs to the account
  // and not to one sign-in token.
  expect(await client.call("accounts.pin.validate", { pin: "1234" })).toEqual({
    is_valid: false,
    details: { next_allowed_attempt: until },
  });

  clock.advance(5 * MINUTE);
  // The end of a lock doesn't clear the count of wrong attempts: a single further mistake locks
  // the PIN again at once.
  expect(await attempt("0000")).toHaveProperty("data");
  clock.advance(5 * MINUTE);
  expect(await attempt("1234")).toHaveProperty("access_token");
  // The right PIN has reset the count, so this mistake is a first one again and locks nothing.
  expect(await attempt("0000")).not.toHaveProperty("data");
});

it("asks for a one-time code at sign-in if the user has enabled that", async () => {
  const sandbox = createSandbox();
  // Asks for the code anew at each use instead of keeping one from the start of the test.
  const code = () => sandbox.control.code({ account: "demo2fa" }).code;
  const client = await signIn(sandbox, "demo2fa");
  await client.call("accounts.totp.settings.set", {
    included: ["login"],
    excluded: [],
    code_2fa: code(),
    utc_2fa: new Date().toISOString(),
  });

  const { multi_factor_token: first } = await preSignIn(sandbox, "demo2fa");
  const { body } = await post(sandbox, "sign_in", { multi_factor_token: first, pin: "1234" });
  // The PIN was right, but the session tokens are held back until the second step. The answer has
  // only the token for that step.
  expect(Object.keys(body)).toEqual(["multi_factor_token"]);
  const step = { multi_factor_token: body.multi_factor_token, utc_2fa: new Date().toISOString() };
  expect((await post(sandbox, "two_fa", { ...step, code: "000000" })).body.code).toBe("2fa_mismatch");
  expect((await post(sandbox, "two_fa", { ...step, code: code() })).body).toHaveProperty("access_token");
  // `first` was issued for the PIN step. It's refused here even with a right code, so nobody can
  // go straight from pre-sign-in to the second factor.
  const skipped = await post(sandbox, "two_fa", { ...step, multi_factor_token: first, code: code() });
  expect(skipped.body.code).toBe("token_invalid");
});

it("renews access tokens until the session ends", async () => {
  const clock = new ManualClock();
  const sandbox = createSandbox({ clock });
  sandbox.control.account({ account: "user-1", patch: { pin: "1234" } });
  const { access_token, refresh_token } = sandbox.control.tokens({
    account: "user-1",
    device_id: "phone-1",
  });
  // 31 minutes are enough for the access token to expire, while the refresh token still works
  // below.
  clock.advance(31 * MINUTE);
  const client = await connect(sandbox);
  await expect(client.call("accounts.auth", { token: access_token })).rejects.toMatchObject({ code: 2003 });

  const refresh = () => post(sandbox, "refresh", { token: refresh_token, pin: "1234" });
  const renewed = (await refresh()).body.access_token ?? "";
  await client.call("accounts.auth", { token: renewed });
  // Ends the session that the connection is signed in to. After that the refresh token, the
  // renewed access token and the open connection all stop working, the last two with different
  // codes.
  await client.call("sessions.delete", {});
  expect((await refresh()).body.code).toBe("token_invalid");
  await expect(client.call("accounts.auth", { token: renewed })).rejects.toMatchObject({ code: 2002 });
  await expect(client.call("wallets.list", {})).rejects.toMatchObject({ code: 2001 });
});

it("reports why a user can't sign in", async () => {
  const sandbox = createSandbox();
  const { control } = sandbox;
  const attempt = () => post(sandbox, "pre_sign_in", { provider: "google", lang: "en", token: "user-1" });
  // Signs in before any rule exists. This gives the one active entry in the history below, and the
  // open connection can go on adding rules.
  const client = await signIn(sandbox);

  await client.call("accounts.ip_settings.add", { ip: "127.0.0.1", name: "", type: "black" });
  expect((await attempt()).body.code).toBe("ip_in_black_list");
  // The visitor's address isn't on this list, and from now on that is the reason given, ahead of
  // the entry on the black list.
  await client.call("accounts.ip_settings.add", { ip: "10.0.0.1", name: "Home", type: "white" });
  expect((await attempt()).body.code).toBe("ip_not_in_white_list");
  const { items } = await client.call("sessions.history.pagination", { limit: 50 });
  // Each refused attempt has left a blocked session, listed before the older active one.
  expect(items.map(({ status }) => status)).toEqual(["blocked", "blocked", "active"]);

  control.account({ account: "user-1", patch: { banned: true } });
  // The IP rules still stand, so this also shows that a ban is reported before them.
  expect((await attempt()).body.code).toBe("account_banned");
  await expect(client.call("wallets.list", {})).rejects.toMatchObject({ code: 2005 });
  control.config({ maintenance: true });
  expect(await attempt()).toMatchObject({ status: 503, body: { code: "app_temporarily_unavailable" } });
  // The account is still banned, yet the call reports maintenance (10000) and no longer the ban
  // (2005).
  await expect(client.call("wallets.list", {})).rejects.toMatchObject({ code: 10000 });
});
