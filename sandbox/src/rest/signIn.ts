/*
 * Registers the REST endpoints that lead from a provider's ID token to session tokens. Each step
 * hands over a multi-factor token that fits only the next one: pre-sign-in issues it for the step
 * `pin`, and setting or entering the PIN either starts a session or issues another for the step
 * `two_fa`. Refreshing stands apart, since it swaps a refresh token and a PIN or signature for new
 * tokens of the same session. Where a token is needed, the token and the account's admission are
 * checked before the PIN, signature or code.
 */
import {
  type DirectAnswer,
  type MultiFactorAnswer,
  type PreSignInAnswer,
  RestErrorCode,
  type SignInBase,
} from "api";
import * as v from "valibot";
import { RestError } from "../domain/ApiError";
import { createAccount, findAccountByIdentity, hasTwoFa } from "../domain/accounts";
import { getBiometricFlags, isBiometricSignatureValid } from "../domain/biometrics";
import { getIpBlockReason } from "../domain/ipRules";
import { decodeJwt } from "../domain/jwt";
import { notifyUser } from "../domain/notificationFeed";
import {
  checkCode,
  getTelegramCodeCooldown,
  hasTelegramChannel,
  sendCodeAtSignIn,
  sendTelegramCode,
} from "../domain/oneTimeCodes";
import { checkPin } from "../domain/pin";
import { addSession, type Visitor } from "../domain/sessions";
import {
  issueMultiFactorToken,
  issueSessionTokens,
  type SignInStep,
  type Token,
  verifyToken,
} from "../domain/tokens";
import { pin } from "../methods/schemas";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import type { RestApp } from "./RestApp";
import { readBody } from "./readBody";

const visitorFields = {
  device_id: v.string(),
  platform: v.picklist(["IOS", "ANDROID", "WEB", "CHROME", "TELEGRAM", "UNKNOWN"]),
  platform_version: v.optional(v.string()),
  device_name: v.optional(v.string()),
  browser: v.optional(v.string()),
  browser_version: v.optional(v.string()),
  browser_os: v.optional(v.string()),
};
/**
 * Both are optional for the schema, because either one will do. checkPinOrSignature decides what
 * happens when one or both are missing.
 */
const proofFields = { pin: v.optional(v.string()), biometry_signature: v.optional(v.string()) };

const preSignInBody = v.object({
  ...visitorFields,
  provider: v.picklist(["google", "apple", "telegram"]),
  token: v.string(),
  lang: v.picklist(["de", "en", "es", "fr", "it", "pt", "ru"]),
});
/**
 * A new PIN has to pass the shared `pin` schema. At sign-in and refresh any string gets through,
 * and checkPin judges it.
 */
const setPinBody = v.object({
  ...visitorFields,
  multi_factor_token: v.string(),
  pin,
});
const signInBody = v.object({ ...visitorFields, ...proofFields, multi_factor_token: v.string() });
const twoFaBody = v.object({
  ...visitorFields,
  multi_factor_token: v.string(),
  utc_2fa: v.string(),
  code: v.optional(v.string()),
  biometry_signature: v.optional(v.string()),
});
const refreshBody = v.object({ ...visitorFields, ...proofFields, token: v.string() });
const sendCodeBody = v.object({ ...visitorFields, multi_factor_token: v.string() });

/**
 * The IP address comes from the caller's connection data and not from the body, so a client can't
 * choose the address that the IP rules are applied to.
 */
function visitorOf(ip: string, body: SignInBase): Visitor {
  const { device_id, platform, platform_version, device_name, browser, browser_version, browser_os } = body;
  return {
    ip,
    deviceId: device_id,
    context: { platform, platform_version, device_name, browser, browser_version, browser_os },
  };
}

/**
 * Reads the user's id and e-mail address from an ID token, without checking the provider's signature. Any other text is
 * used as the user id itself.
 */
function readIdentity(token: string): { subject: string; email: string } {
  const claims = decodeJwt(token);
  if (!claims) {
    return { subject: token, email: "" };
  }
  const { sub, email } = claims;
  // Claims of the wrong type become empty strings. The caller must refuse an empty subject, as
  // pre_sign_in does.
  return { subject: typeof sub === "string" ? sub : "", email: typeof email === "string" ? email : "" };
}

/**
 * Throws if the account is banned or its IP rules refuse the visitor. The ban comes first, so a
 * banned user's attempt adds no blocked session. Pass `isNewSession` as false for a refresh: its
 * session is already in the list, and a refusal shouldn't add another.
 */
function checkAdmission(
  server: Server,
  account: AccountState,
  visitor: Visitor,
  isNewSession: boolean,
): void {
  if (account.isBanned) {
    throw new RestError(RestErrorCode.AccountBanned);
  }
  const refusal = getIpBlockReason(account, visitor.ip);
  if (refusal) {
    if (isNewSession) {
      addSession(server, account, visitor, "blocked");
    }
    throw new RestError(
      refusal === "blocked" ? RestErrorCode.IpInBlockedList : RestErrorCode.IpNotInAllowedList,
    );
  }
}

/**
 * verifyToken returns a word instead of a token when it fails. The two words become different
 * error codes, so a client can tell an expired token from a wrong one.
 */
function readValidToken(server: Server, text: string): Token {
  const token = verifyToken(server, text);
  if (token === "invalid" || token === "expired") {
    throw new RestError(token === "invalid" ? RestErrorCode.TokenInvalid : RestErrorCode.TokenExpired);
  }
  return token;
}

/**
 * Accepts a token only at the step it was issued for, so the one from pre-sign-in can't be used to
 * skip the PIN. Admission is checked again at each step, because a ban or an IP rule may have been
 * added since the token was issued.
 */
function readSignInToken(server: Server, text: string, step: SignInStep, visitor: Visitor): AccountState {
  const token = readValidToken(server, text);
  if (token.kind !== "multi_factor" || token.step !== step) {
    throw new RestError(RestErrorCode.TokenInvalid);
  }
  checkAdmission(server, token.account, visitor, true);
  return token.account;
}

/** `signed` is the text that a biometric signature must match. */
function checkPinOrSignature(
  server: Server,
  account: AccountState,
  deviceId: string,
  proof: { pin?: string; biometry_signature?: string },
  signed: string,
): void {
  // This comes before the signature, so an account without a PIN can't be entered with biometrics
  // either.
  if (account.pin.value === null) {
    throw new RestError(RestErrorCode.PinNotSet);
  }
  // If a signature is present it decides alone, and a PIN sent along with it isn't looked at.
  if (proof.biometry_signature !== undefined) {
    if (!isBiometricSignatureValid(account, deviceId, "sign_in", proof.biometry_signature, signed)) {
      throw new RestError(RestErrorCode.PinInvalid, "Wrong signature");
    }
    return;
  }
  // A missing PIN is checked as an empty one, so a request without any proof takes the same path
  // as a wrong PIN.
  const check = checkPin(server, account, proof.pin ?? "");
  if (typeof check === "object") {
    // The time is sent only if checkPin names one. In a row of five wrong attempts, the first four
    // answers have no `data` and the fifth has it.
    const data = check.nextAttempt === null ? undefined : { next_allowed_attempt: check.nextAttempt };
    throw new RestError(RestErrorCode.PinInvalid, "Wrong PIN", data);
  }
}

function startSession(server: Server, account: AccountState, visitor: Visitor): DirectAnswer {
  // Has to be worked out before addSession, or the new session would make its own address a known
  // one. Blocked sessions don't count: an address that has only been refused so far still leads to
  // `login_new_ip`.
  const isKnownIp = account.sessions.some(({ ip, status }) => ip === visitor.ip && status !== "blocked");
  const session = addSession(server, account, visitor, "active");
  notifyUser(server, account, isKnownIp ? "login_success" : "login_new_ip", {
    device: visitor.context.device_name ?? visitor.context.platform,
    ip: visitor.ip,
  });
  return issueSessionTokens(server, account, session);
}

/**
 * Called once the user has set a PIN, entered the right one or used biometrics. Asks for a second factor if the user
 * has enabled it for sign-in, and signs them in otherwise.
 */
function passPinStep(
  server: Server,
  account: AccountState,
  visitor: Visitor,
): MultiFactorAnswer | DirectAnswer {
  // Having a second factor isn't enough; the user must also have put `login` among the protected
  // actions.
  if (!hasTwoFa(account) || !account.twoFa.protectedActions.includes("login")) {
    return startSession(server, account, visitor);
  }
  sendCodeAtSignIn(server, account);
  // The client needs this new token, because the one it used for the PIN doesn't fit the next
  // step.
  return { multi_factor_token: issueMultiFactorToken(server, account, "two_fa") };
}

export function addSignInEndpoints(app: RestApp, server: Server): void {
  app.post("/api/v1/auth/pre_sign_in", async (c) => {
    const body = await readBody(c.req, preSignInBody);
    const { subject, email } = readIdentity(body.token);
    // Refused before the lookup, so that no account is ever created for an empty id.
    if (subject === "") {
      throw new RestError(RestErrorCode.TokenInvalid);
    }
    // `known` is kept apart from `account` because the answer depends on whether the lookup found
    // anything.
    const known = findAccountByIdentity(server, subject, email);
    const account = known ?? createAccount(server, subject, email, body.lang);
    // Runs before the changes below, so a refused visitor neither adds an identity to an existing
    // account nor changes its language.
    checkAdmission(server, account, visitorOf(c.env.ip, body), true);
    // True when the account was found by its e-mail address. If `google-7` has signed in before
    // and `apple-7` comes with the same address, both ids are in the list afterwards.
    if (!account.identities.includes(subject)) {
      account.identities.push(subject);
    }
    account.language = body.lang;
    // For a known account the spread adds nothing, so `is_new` is either true or absent.
    const answer: PreSignInAnswer = {
      multi_factor_token: issueMultiFactorToken(server, account, "pin"),
      has_pin: account.pin.value !== null,
      ...(!known && { is_new: true }),
      has_remote_2fa_channels: hasTwoFa(account) && hasTelegramChannel(account),
      ...getBiometricFlags(account, body.device_id),
    };
    return c.json(answer);
  });

  app.post("/api/v1/auth/set_pin", async (c) => {
    const body = await readBody(c.req, setPinBody);
    const visitor = visitorOf(c.env.ip, body);
    const account = readSignInToken(server, body.multi_factor_token, "pin", visitor);
    // The token for the PIN step fits both set_pin and sign_in. Without this check, set_pin would
    // replace an existing PIN without asking for it.
    if (account.pin.value !== null) {
      throw new RestError(RestErrorCode.PinAlreadySet);
    }
    account.pin = { value: body.pin, wrongAttempts: 0, lockedUntil: 0 };
    return c.json(passPinStep(server, account, visitor));
  });

  app.post("/api/v1/auth/sign_in", async (c) => {
    const body = await readBody(c.req, signInBody);
    const visitor = visitorOf(c.env.ip, body);
    const account = readSignInToken(server, body.multi_factor_token, "pin", visitor);
    // A signature has to cover this very multi-factor token, so it doesn't fit a sign-in with
    // another one.
    checkPinOrSignature(server, account, body.device_id, body, body.multi_factor_token);
    return c.json(passPinStep(server, account, visitor));
  });

  app.post("/api/v1/auth/two_fa", async (c) => {
    const body = await readBody(c.req, twoFaBody);
    const { code, biometry_signature, multi_factor_token, device_id } = body;
    const visitor = visitorOf(c.env.ip, body);
    const account = readSignInToken(server, multi_factor_token, "two_fa", visitor);
    const { secret } = account.twoFa;
    // A signature takes the place of the code. Without one, the account needs a secret and
    // checkCode must say `right`; a missing code is checked as an empty one, and every other
    // result ends as the same mismatch.
    const isProven =
      biometry_signature === undefined
        ? secret !== null && checkCode(server, account, secret, code ?? "", body.utc_2fa) === "right"
        : isBiometricSignatureValid(account, device_id, "2fa", biometry_signature, multi_factor_token);
    if (!isProven) {
      throw new RestError(RestErrorCode.TwoFaMismatch);
    }
    return c.json(startSession(server, account, visitor));
  });

  app.post("/api/v1/auth/refresh", async (c) => {
    const body = await readBody(c.req, refreshBody);
    const token = readValidToken(server, body.token);
    if (token.kind !== "refresh") {
      throw new RestError(RestErrorCode.TokenInvalid);
    }
    // The existing session is kept. A refresh adds none to the account and sends no sign-in
    // notification.
    const { account, session } = token;
    checkAdmission(server, account, visitorOf(c.env.ip, body), false);
    checkPinOrSignature(server, account, body.device_id, body, body.token);
    return c.json(issueSessionTokens(server, account, session));
  });

  app.post("/api/v1/auth/send_code", async (c) => {
    const body = await readBody(c.req, sendCodeBody);
    const visitor = visitorOf(c.env.ip, body);
    const account = readSignInToken(server, body.multi_factor_token, "two_fa", visitor);
    const pause = getTelegramCodeCooldown(server, account);
    const { secret } = account.twoFa;
    // While a pause is left, no code is sent and the client gets that pause as its interval.
    if (pause > 0) {
      return c.json({ interval: pause });
    }
    if (secret !== null && hasTelegramChannel(account)) {
      sendTelegramCode(server, account, secret);
    }
    // Dividing by 1000 turns a throttle of 60000 into an interval of 60.
    return c.json({ interval: server.numbers.telegramCodeThrottle / 1000 });
  });
}
