import { Secret, TOTP } from "otpauth";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { hasTwoFa } from "./accounts";

function generator(secret: string): TOTP {
  return new TOTP({ secret: Secret.fromBase32(secret) });
}

export function isTotpSecret(text: string): boolean {
  return /^[A-Z2-7]{8,}=*$/i.test(text);
}

export function getCurrentCode(server: Server, secret: string): string {
  return generator(secret).generate({ timestamp: server.time.clock.now() });
}

/** `clientTime` is the time when the user entered the code, according to the app. */
export function checkCode(
  server: Server,
  account: AccountState,
  secret: string,
  code: string,
  clientTime: string,
): "right" | "wrong" | "clock_off" {
  const now = server.time.clock.now();
  const timestamp = Date.parse(clientTime);
  if (!(Math.abs(timestamp - now) <= server.numbers.timeTolerance)) {
    return "clock_off";
  }
  const { telegramCodeLife } = server.numbers;
  const wasSent = account.twoFa.sentCodes.some(
    (sent) => sent.code === code && sent.secret === secret && now - sent.at <= telegramCodeLife,
  );
  const isCurrent = generator(secret).validate({ token: code, timestamp, window: 1 }) !== null;
  return wasSent || isCurrent ? "right" : "wrong";
}

export function hasTelegramChannel({ twoFa }: AccountState): boolean {
  return twoFa.channels.some(({ kind }) => kind === "telegram");
}

/** Returns how many seconds to wait until Telegram can send another code, or 0 if it can send one now. */
export function getTelegramCodeCooldown(server: Server, { twoFa }: AccountState): number {
  const last = twoFa.sentCodes.at(-1)?.at ?? Number.NEGATIVE_INFINITY;
  const wait = last + server.numbers.telegramCodeThrottle - server.time.clock.now();
  return Math.max(0, Math.ceil(wait / 1000));
}

/** Sends the current code to the linked Telegram account. Returns false if that isn't possible. */
export function sendTelegramCode(server: Server, account: AccountState, secret: string): boolean {
  const { profile, twoFa, bot = "started" } = account;
  if (profile.telegram_uid === null || bot !== "started") {
    return false;
  }
  const at = server.time.clock.now();
  const isAlive = (sent: { at: number }) => at - sent.at <= server.numbers.telegramCodeLife;
  twoFa.sentCodes = [
    ...twoFa.sentCodes.filter(isAlive),
    { code: getCurrentCode(server, secret), secret, at },
  ];
  server.records.addMessage({
    kind: "telegram",
    account_id: profile.id,
    to: profile.telegram_uid,
    data: { text: "Your one-time code: ******" },
  });
  return true;
}

/**
 * Sends a one-time code through Telegram if Telegram is the first of the user's channels. Does nothing if another code
 * was sent shortly before.
 */
export function sendCodeAtSignIn(server: Server, account: AccountState): void {
  const { secret, channels } = account.twoFa;
  const isDue =
    hasTwoFa(account) && channels[0]?.kind === "telegram" && getTelegramCodeCooldown(server, account) === 0;
  if (secret !== null && isDue) {
    sendTelegramCode(server, account, secret);
  }
}
