/*
 * Finds, creates and describes the accounts that `server.state.accounts` holds by profile id. A
 * lookup that finds no stored account can still create a predefined one, once per identity. New
 * accounts start from a blank record and get their first wallets before they are stored. The
 * remaining functions derive values from an account, except for the timestamp function, which
 * advances `lastStamp` to keep the account's records in order.
 */
import type { Account, IsoTime, Language } from "api";
import type { Server } from "../Server";
import { createPredefinedAccount, isPredefinedAccountName } from "../seed";
import type { AccountState } from "../state";
import { addWallet } from "./wallets";

const FIRST_WALLETS = ["BTC", "ETH", "USDT"];

export function findAccountByIdentity(
  server: Server,
  identity: string,
  email = "",
): AccountState | undefined {
  const accounts = [...server.state.accounts.values()];
  // An identity match in any account wins over an email match. The email is only compared if one
  // was given, so a lookup without it can't match an account that has no email.
  const account =
    accounts.find(({ identities }) => identities.includes(identity)) ??
    accounts.find(({ profile }) => email !== "" && profile.email === email);
  if (account) {
    return account;
  }
  // `usedSeeds` remembers the identities whose predefined account was already created. Such an
  // account isn't created a second time, even if it has since left the map or no longer lists this
  // identity.
  const seeded = server.state.usedSeeds.includes(identity)
    ? undefined
    : createPredefinedAccount(server, identity);
  if (seeded) {
    server.state.usedSeeds.push(identity);
    server.state.accounts.set(seeded.profile.id, seeded);
  }
  return seeded;
}

/** Returns an account without wallets, sessions or any other records. */
export function createBlankAccount(
  profile: Pick<AccountState["profile"], "id" | "user_id"> & Partial<AccountState["profile"]>,
  identity: string,
  advertCode: string,
): AccountState {
  // The given profile is spread after the defaults, so its properties replace them. The arrays and
  // nested objects are built anew on each call, so accounts never share them.
  return {
    profile: {
      name: "",
      email: "",
      base_fiat: "USD",
      base_crypto: "BTC",
      telegram_uid: null,
      telegram_username: null,
      referrals_count: 0,
      tags: [],
      ...profile,
    },
    flags: { verification_required: false, is_verified: false, is_suspended: false },
    isBanned: false,
    identities: [identity],
    language: "en",
    advertCode,
    pin: { value: null, wrongAttempts: 0, lockedUntil: 0 },
    twoFa: {
      secret: null,
      channels: [],
      protectedActions: [],
      sentCodes: [],
    },
    devices: [],
    sessions: [],
    ips: [],
    wallets: [],
    transactions: [],
    unconfirmedWithdrawals: [],
    withdrawalSteps: [],
    quotes: [],
    limits: [],
    payLinks: [],
    statements: [],
    data: [],
    documents: [],
    feed: [],
    logSettings: {
      exclude: false,
      groups: {
        auth: { exclude: false, exclude_messages: [], log_level: 0 },
        transactions: { exclude: false, exclude_messages: [], log_level: 0 },
        settings: { exclude: false, exclude_messages: [], log_level: 0 },
      },
      use_telegram: false,
    },
    lastStamp: 0,
  };
}

export function createAccount(
  server: Server,
  identity: string,
  email: string,
  language: Language,
): AccountState {
  const { random, state } = server;
  const userId = `user-${random.text(8)}`;
  const account = createBlankAccount({ id: random.id(), user_id: userId, email }, identity, random.text(8));
  account.language = language;
  for (const currency of FIRST_WALLETS) {
    addWallet(server, account, currency);
  }
  state.accounts.set(account.profile.id, account);
  return account;
}

/** Returns the time for a new record of the account. It is later than the times of all earlier records. */
export function createUniqueTimestamp(server: Server, account: AccountState): IsoTime {
  // If the clock stands at 1000, two records get 1000 and 1001. If it then goes back to 900, the
  // next record gets 1002. The binary search in the history needs this order.
  account.lastStamp = Math.max(server.time.now(), account.lastStamp + 1);
  return new Date(account.lastStamp).toISOString();
}

export function hasTwoFa(account: AccountState): boolean {
  return account.twoFa.secret !== null;
}

/** Returns the account as the app on this device sees it. */
export function toAccountRecord(account: AccountState, deviceId?: string): Account {
  // A device that isn't in the list has no uses, so both biometry flags are false for it.
  const uses = account.devices.find((device) => device.deviceId === deviceId)?.uses ?? [];
  return {
    ...account.profile,
    tfa: hasTwoFa(account),
    totp_settings: {
      channels: Object.fromEntries(
        account.twoFa.channels.map(({ kind, created_at }) => [kind, { created_at }]),
      ),
    },
    settings: {
      ...account.flags,
      biometry: { sign_in: uses.includes("sign_in"), "2fa": uses.includes("2fa") },
    },
  };
}

/**
 * Ignores case and skips the account itself, so users can keep their own id or change only its
 * capitals.
 */
export function isUserIdAvailable(server: Server, account: AccountState, userId: string): boolean {
  const wanted = userId.toLowerCase();
  const isTaken = [...server.state.accounts.values()].some(
    (other) => other !== account && other.profile.user_id.toLowerCase() === wanted,
  );
  // Predefined names stay reserved even while no account uses them. Only the account whose profile
  // id equals the name may take it.
  return !isTaken && (!isPredefinedAccountName(wanted) || account.profile.id === wanted);
}
