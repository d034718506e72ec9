/*
 * Implements the operator's commands as thin wrappers that look up an account, wallet or
 * withdrawal and pass it to the domain functions. Commands that take an account key create the
 * account if none matches, so tests needn't prepare it. All of them work on the one `server`
 * object and read its state anew on each call, because a reset replaces that state. Invalid
 * targets end in a `RestError`.
 */
import { type Account, RestErrorCode } from "api";
import { parse } from "valibot";
import { RestError } from "../domain/ApiError";
import { createAccount, findAccountByIdentity, toAccountRecord } from "../domain/accounts";
import { getAccountConnections, sendAccountInfo, sendEvent } from "../domain/events";
import { getHistory } from "../domain/history";
import { endPendingReviews } from "../domain/identityReview";
import { deposit } from "../domain/ledger";
import { applyLimitChangesNow } from "../domain/limits";
import { getCurrentCode } from "../domain/oneTimeCodes";
import { addSession } from "../domain/sessions";
import { issueSessionTokens } from "../domain/tokens";
import { switchOffTwoFa } from "../domain/twoFa";
import { findWalletAndAccount } from "../domain/wallets";
import { setWithdrawalStatus } from "../domain/withdrawals";
import { amount as amountSchema } from "../methods/schemas";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import type { AccountKey, AccountPatch, ConfigPatch, SandboxControl } from "./SandboxControl";

/**
 * Tries the account id and the public user id first, then the id at a sign-in provider, and
 * creates an account last. Even commands that only read can therefore add an account.
 */
function getOrCreateAccount(server: Server, key: AccountKey): AccountState {
  const accounts = [...server.state.accounts.values()];
  return (
    accounts.find(({ profile }) => profile.id === key || profile.user_id === key) ??
    findAccountByIdentity(server, key) ??
    createAccount(server, key, "", "en")
  );
}

function patchAccount(server: Server, account: AccountState, patch: AccountPatch): void {
  // These four members aren't stored in the profile, so they are taken out before the rest is
  // assigned to it.
  const { tfa, settings, banned, pin, ...profile } = patch;
  Object.assign(account.profile, profile);
  Object.assign(account.flags, settings);
  // `false` lifts a ban, while a missing member leaves it as it is.
  account.isBanned = banned ?? account.isBanned;
  // `null` is a real value here that removes the PIN, so only undefined means no change. Setting a
  // PIN also resets the wrong attempts and the lock.
  if (pin !== undefined) {
    account.pin = { value: pin, wrongAttempts: 0, lockedUntil: 0 };
  }
  if (tfa === false) {
    switchOffTwoFa(account);
  }
  // Reports every member of the record as changed, because a patch can touch any of them.
  const members = Object.keys(toAccountRecord(account)) as (keyof Account)[];
  sendAccountInfo(server, account, members);
}

function patchConfig(server: Server, patch: ConfigPatch): void {
  const { config } = server;
  // A given list replaces the old one as a whole, so an empty array clears it. Only a missing
  // member keeps the current value.
  config.adverts = patch.adverts ?? config.adverts;
  config.networks = patch.networks ?? config.networks;
  config.cryptoCurrencies = patch.currencies ?? config.cryptoCurrencies;
  config.news = patch.news ?? config.news;
  config.isExchangeActive = patch.exchange ?? config.isExchangeActive;
  config.isMaintenance = patch.maintenance ?? config.isMaintenance;
  Object.assign(server.numbers, patch.numbers);
  for (const changed of patch.fees ?? []) {
    // An entry is identified by currency and network together. New fees for a currency on one
    // network replace that entry and leave its fees on other networks alone.
    const isOther = (entry: typeof changed) =>
      entry.currency !== changed.currency || entry.network !== changed.network;
    config.fees = [...config.fees.filter(isOther), changed];
  }
  for (const [code, price] of Object.entries(patch.rates ?? {})) {
    // Inside the loop, so a patch without rates leaves the time of the last price change
    // untouched.
    config.pricesChangedAt = server.time.now();
    // With `{ BTC: 50000, ETH: null }`, BTC gets a new price, ETH loses its price, and other
    // currencies stay as they are.
    if (price === null) {
      config.prices.delete(code);
    } else {
      config.prices.set(code, price);
    }
  }
}

export function createSandboxControl(server: Server, reset: () => void): SandboxControl {
  return {
    reset,

    account({ account: key, patch = {} }) {
      const account = getOrCreateAccount(server, key);
      // An empty patch must not notify the sockets, since the caller only wants to read.
      if (Object.keys(patch).length > 0) {
        patchAccount(server, account, patch);
      }
      return toAccountRecord(account);
    },

    // A deep copy, so that callers can't change the server's wallets and later changes don't show
    // up in an earlier result.
    wallets: ({ account }) => structuredClone(getOrCreateAccount(server, account).wallets),

    deposit({ wallet_id, amount, type }) {
      const owner = findWalletAndAccount(server, ({ id }) => id === wallet_id);
      if (!owner) {
        throw new RestError(RestErrorCode.InvalidParams, `Unknown wallet ${wallet_id}`);
      }
      // The amount is parsed before `deposit` is called, so an invalid one such as "-1" throws
      // without touching the wallet.
      return structuredClone(deposit(server, owner.account, owner.wallet, parse(amountSchema, amount), type));
    },

    withdrawal({ transaction_id, status }) {
      // Only the transaction id is given, so the history of each account is searched until one has
      // it.
      for (const account of server.state.accounts.values()) {
        const transaction = getHistory(account).get(transaction_id);
        const current = transaction?.info.withdraw?.status;
        // A withdrawal in another status is treated like an unknown id: the search goes on and
        // ends in the error below.
        if (transaction && (current === "confirmed" || current === "pending")) {
          setWithdrawalStatus(server, account, transaction, status);
          return structuredClone(transaction);
        }
      }
      throw new RestError(RestErrorCode.InvalidParams, `No withdrawal ${transaction_id} is in progress`);
    },

    limitDue: ({ account }) => applyLimitChangesNow(server, getOrCreateAccount(server, account)),

    review: ({ account, status }) => endPendingReviews(server, getOrCreateAccount(server, account), status),

    event: ({ account, event }) => sendEvent(server, getOrCreateAccount(server, account), event),

    config: (patch) => patchConfig(server, patch),

    fault: (fault) => server.faults.add(fault),
    hold: (target) => server.faults.hold(target),

    disconnect({ account } = {}) {
      const connections =
        account === undefined
          ? [...server.connections]
          : getAccountConnections(server, getOrCreateAccount(server, account));
      // When all sockets are closed, this loop runs over a copy of the set, so it doesn't matter
      // if closing removes connections from it. Code 1012 tells clients that the service is
      // restarting.
      for (const connection of connections) {
        connection.close(1012, "The operator closed the socket");
      }
    },

    clock: ({ offset_ms }) => server.time.setOffset(offset_ms),

    biometrics({ account: key, device_id, public_key, uses }) {
      const account = getOrCreateAccount(server, key);
      // Registering a device again replaces its key and uses, so there is one entry per device id.
      account.devices = [
        ...account.devices.filter(({ deviceId }) => deviceId !== device_id),
        { deviceId: device_id, publicKey: public_key, uses },
      ];
      sendAccountInfo(server, account, ["settings"]);
    },

    telegram({ account: key, bot }) {
      const account = getOrCreateAccount(server, key);
      // Without `bot` the state stays the same, and the call only reads the codes.
      account.bot = bot ?? account.bot;
      return { codes: account.twoFa.sentCodes.map(({ code }) => code) };
    },

    code({ account }) {
      const { secret } = getOrCreateAccount(server, account).twoFa;
      // Without a secret there is nothing to compute a code from.
      if (secret === null) {
        throw new RestError(RestErrorCode.InvalidParams, `Two-factor authentication is off for ${account}`);
      }
      return { code: getCurrentCode(server, secret) };
    },

    tokens({ account: key, device_id }) {
      const account = getOrCreateAccount(server, key);
      // The session needs details that normally come from a client's request, so fixed ones stand
      // in for the address and the platform.
      const visitor = { ip: "127.0.0.1", deviceId: device_id, context: { platform: "ANDROID" as const } };
      // The session is added as active, so the tokens work without a further sign-in step.
      return issueSessionTokens(server, account, addSession(server, account, visitor, "active"));
    },

    // `filter` returns a new array even when no method is given. A reset, which empties the
    // recorded list in place, therefore doesn't empty a result returned earlier.
    calls: (method) => server.records.calls.filter(({ name }) => method === undefined || name === method),
    // Holds the Telegram messages as well as the pushes; `kind` tells them apart.
    pushes: () => [...server.records.messages],
  };
}
