/*
 * Implements signing in, changing and deleting an account, registering for push messages and
 * linking Telegram. `accounts.auth` has to succeed first on a connection: it stores the account
 * and session there, and the other handlers work with them. Handlers make their checks before they
 * change anything, so a refused request leaves the account as it was. Changes to the profile are
 * then announced to the account's connections with `sendAccountInfo`.
 */
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { hasTwoFa, isUserIdAvailable, toAccountRecord } from "../domain/accounts";
import { getAccountConnections, sendAccountInfo } from "../domain/events";
import { getIpBlockReason } from "../domain/ipRules";
import { hasTelegramChannel } from "../domain/oneTimeCodes";
import { verifyToken } from "../domain/tokens";
import { findCurrency } from "../domain/wallets";
import type { Methods } from "./Method";
import { emptyObject, nonEmptyText, text } from "./schemas";

/**
 * The id may arrive as a number or as text and is turned into text, so 42 and "42" are the same
 * user when compared with a stored `telegram_uid`.
 */
const telegramUser = v.object({
  id: v.pipe(v.union([v.number(), nonEmptyText]), v.transform(String)),
  username: v.optional(text),
  first_name: v.optional(text),
});

function readTelegramUser(authResult: string): v.InferOutput<typeof telegramUser> {
  // Covers both steps: text that isn't JSON and JSON of the wrong shape give the same error.
  try {
    return v.parse(telegramUser, JSON.parse(authResult));
  } catch {
    throw new ApiError("InvalidParams", "auth_result: not a valid result of a Telegram login");
  }
}

export const accountMethods: Methods<
  | "accounts.auth"
  | "accounts.update"
  | "accounts.delete"
  | "accounts.advert_code"
  | "accounts.register_fcm"
  | "accounts.telegram.link"
> = {
  "accounts.auth": {
    params: v.object({ token: text }),
    handle({ server, connection }, params) {
      const token = verifyToken(server, params.token);
      if (token === "expired") {
        throw new ApiError("TokenExpired");
      }
      // The check for "invalid" must come before `token.kind`, since only a verified token is an
      // object with a kind. A valid token of another kind is refused like an invalid one.
      if (token === "invalid" || token.kind !== "access") {
        throw new ApiError("InvalidToken");
      }
      const { account, session } = token;
      if (account.isBanned) {
        throw new ApiError("UserBanned");
      }
      const refusal = getIpBlockReason(account, connection.ip);
      if (refusal) {
        throw new ApiError(refusal === "blocked" ? "IpInBlockedList" : "IpNotInAllowedList");
      }
      // Set only after all checks, so a refused attempt doesn't change who is signed in on this
      // connection.
      connection.login = { account, session };
      return toAccountRecord(account, session.deviceId);
    },
  },

  "accounts.update": {
    params: v.partial(
      v.object({
        name: text,
        user_id: v.pipe(text, v.regex(/^[\w.-]{3,32}$/)),
        base_fiat: text,
        base_crypto: text,
        tags: v.array(text),
      }),
    ),
    handle({ server, connection, account, session }, params) {
      // Tags are separated from the other members because they are added to the existing ones,
      // while the others replace the old values.
      const { tags = [], ...changes } = params;
      const { user_id, base_fiat, base_crypto } = changes;
      if (user_id !== undefined && !isUserIdAvailable(server, account, user_id)) {
        throw new ApiError("InvalidParams", `user_id: ${user_id} is taken`);
      }
      if (base_fiat !== undefined && !server.config.fiatCurrencies.some(({ code }) => code === base_fiat)) {
        throw new ApiError("InvalidParams", `base_fiat: unknown currency ${base_fiat}`);
      }
      if (base_crypto !== undefined && !findCurrency(server, base_crypto)) {
        throw new ApiError("InvalidParams", `base_crypto: unknown currency ${base_crypto}`);
      }
      const { profile } = account;
      // A `Set` keeps the order of first insertion: "a", "b" followed by "b", "c" gives "a", "b",
      // "c". An update can't remove a tag.
      profile.tags = [...new Set([...profile.tags, ...tags.filter((tag) => tag !== "")])];
      Object.assign(profile, changes);
      // Uses the keys of `params` instead of `changes`, so that tags are announced too. The
      // requesting connection is passed because it gets the answer and needs no event.
      sendAccountInfo(server, account, Object.keys(params) as (keyof typeof params)[], connection);
      return toAccountRecord(account, session.deviceId);
    },
  },

  "accounts.delete": {
    params: emptyObject,
    handle({ server, connection, account }) {
      // Totals are decimal texts, so an empty wallet is one whose total is exactly "0".
      if (account.wallets.some(({ total }) => total !== "0")) {
        throw new ApiError("AccountDeletionProhibited");
      }
      server.state.accounts.delete(account.profile.id);
      for (const socket of getAccountConnections(server, account)) {
        // The requesting connection is only signed out, because it still has to receive the
        // answer. The account's other connections are closed.
        if (socket === connection) {
          socket.login = undefined;
        } else {
          socket.close(4001, "The account was deleted");
        }
      }
      return {};
    },
  },

  "accounts.advert_code": {
    params: emptyObject,
    handle: ({ account }) => ({ advert_code: account.advertCode }),
  },

  "accounts.register_fcm": {
    params: v.object({ token: nonEmptyText, version: v.number() }),
    handle({ server, session }, { token }) {
      // A token may belong to only one session, or a phone would also get the messages of users
      // who were signed in before. The new owner is set after the loop, which would otherwise
      // clear it again.
      for (const account of server.state.accounts.values()) {
        for (const other of account.sessions) {
          if (other.pushToken === token) {
            other.pushToken = undefined;
          }
        }
      }
      session.pushToken = token;
      return {};
    },
  },

  "accounts.telegram.link": {
    params: v.object({ auth_result: text }),
    handle({ server, account }, { auth_result }) {
      const { id, username, first_name } = readTelegramUser(auth_result);
      const isLinkedElsewhere = [...server.state.accounts.values()].some(
        (other) => other !== account && other.profile.telegram_uid === id,
      );
      if (isLinkedElsewhere) {
        throw new ApiError("InvalidParams", "This Telegram account belongs to another user");
      }
      // Linking the same Telegram account again skips this block, so it's allowed even if that
      // account receives codes, and `bot` keeps its value. A different account resets `bot`.
      if (account.profile.telegram_uid !== id) {
        if (hasTwoFa(account) && hasTelegramChannel(account)) {
          throw new ApiError(
            "InvalidParams",
            "The linked Telegram account receives one-time codes, so it can't be replaced",
          );
        }
        account.bot = "new";
      }
      account.profile.telegram_uid = id;
      account.profile.telegram_username = username ?? first_name ?? null;
      sendAccountInfo(server, account, ["telegram_uid", "telegram_username"]);
      // Send the account's event before the answer. The app closes its prompt when the answer arrives, and must know
      // about the linked Telegram account by then.
      server.outbox.flush();
      return {};
    },
  },
};
