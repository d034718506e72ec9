/*
 * Switches two-factor authentication on and off, manages the channels that carry codes, sends
 * codes through Telegram and selects which actions need proof. Every handler works on
 * account.twoFa, directly or through the domain helpers. Input is checked before state changes,
 * and changes to active two-factor settings are then announced to the client and the notification
 * feed. While two-factor authentication is off, channels can be edited freely; once it is on, a
 * new channel has to be confirmed with a code.
 */
import { TwoFaProviderKind } from "api";
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { hasTwoFa } from "../domain/accounts";
import { sendAccountInfo } from "../domain/events";
import { notifyUser } from "../domain/notificationFeed";
import type { FeedMessage } from "../domain/notificationFeedTexts";
import {
  getTelegramCodeCooldown,
  hasTelegramChannel,
  isTotpSecret,
  sendTelegramCode,
} from "../domain/oneTimeCodes";
import { addTwoFaChannel, switchOffTwoFa, switchOnTwoFa } from "../domain/twoFa";
import {
  ACTIONS,
  getActionsThatNeedProof,
  requireCorrectCode,
  SWITCHABLE_ACTIONS,
} from "../domain/twoFaProofs";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import type { Methods } from "./Method";
import { emptyObject, text } from "./schemas";

const kind = v.enum(TwoFaProviderKind);
const action = v.picklist(ACTIONS);

/**
 * Call this after the state has changed, so that the account info sent out is built from the new
 * values.
 */
function announce(server: Server, account: AccountState, message: FeedMessage): void {
  sendAccountInfo(server, account, ["tfa", "totp_settings", "settings"]);
  notifyUser(server, account, message, {});
}

/**
 * Returns the account's secret for one-time codes. If there is none yet, returns `offered`, the secret that the app has
 * sent.
 */
function pickSecret({ twoFa }: AccountState, offered?: string): string {
  // The stored secret wins over the offered one, so a client can't have its code checked against
  // another secret once one is set.
  const secret = twoFa.secret ?? offered;
  if (secret === undefined || !isTotpSecret(secret)) {
    throw new ApiError("InvalidParams", "secret: not valid Base32");
  }
  return secret;
}

export const twoFactorMethods: Methods<
  | "accounts.totp.set"
  | "accounts.totp.delete"
  | "accounts.totp.channels.set"
  | "accounts.totp.channels.send_code"
  | "accounts.totp.settings.get"
  | "accounts.totp.settings.set"
> = {
  "accounts.totp.set": {
    params: v.object({ code: text, utc_2fa: text, channel: v.optional(kind), secret: v.optional(text) }),
    handle({ server, account }, { code, utc_2fa, channel = "common", secret: newSecret }) {
      // Read this before the switch below, which changes the answer. The choice of branch and of
      // the notification both depend on the earlier state.
      const isNew = !hasTwoFa(account);
      const secret = pickSecret(account, newSecret);
      // Telegram can't be confirmed as a channel while there is no account to send to.
      if (channel === "telegram" && account.profile.telegram_uid === null) {
        throw new ApiError("InvalidParams", "No Telegram account is linked");
      }
      // Throws on a bad code, so nothing below runs and neither the secret nor the channel is
      // saved.
      requireCorrectCode(server, account, secret, code, utc_2fa);
      if (isNew) {
        switchOnTwoFa(server, account, secret, channel);
      } else {
        addTwoFaChannel(server, account, channel);
      }
      announce(server, account, isNew ? "2fa_enabled" : "2fa_settings_updated");
      return {};
    },
  },

  "accounts.totp.delete": {
    params: emptyObject,
    handle({ server, account }) {
      // Switching off comes first, so the announcement describes the account without two-factor
      // authentication.
      switchOffTwoFa(account);
      announce(server, account, "2fa_disabled");
      return {};
    },
  },

  "accounts.totp.channels.set": {
    params: v.union([
      v.object({ add_to_channels: v.array(kind) }),
      v.object({ delete_from_channels: v.array(kind) }),
    ]),
    handle({ server, account }, params) {
      const { twoFa } = account;
      // The schema accepts either an add or a delete request, so one of these two lists is empty.
      const added = "add_to_channels" in params ? params.add_to_channels : [];
      const removed = "delete_from_channels" in params ? params.delete_from_channels : [];
      // With two-factor authentication off there is nothing to protect yet: channels need no code,
      // the list may become empty, and no announcement is sent.
      if (!hasTwoFa(account)) {
        for (const one of added) {
          addTwoFaChannel(server, account, one);
        }
        twoFa.channels = twoFa.channels.filter((channel) => !removed.includes(channel.kind));
        return {};
      }
      // Reject new channels here, because they would receive codes. Only "accounts.totp.set" can add them, after
      // checking a code.
      if (added.some((one) => !twoFa.channels.some((channel) => channel.kind === one))) {
        throw new ApiError("TwoFaIncorrect");
      }
      // Computed apart from the state, so a refused removal leaves the channels as they were. With
      // "telegram" and "common" on, removing "telegram" leaves one and passes; removing "common"
      // next would leave none and fails.
      const left = twoFa.channels.filter((channel) => !removed.includes(channel.kind));
      if (left.length === 0) {
        throw new ApiError(
          "InvalidParams",
          "The last channel can't be removed while two-factor authentication is on",
        );
      }
      // Adding channels that are already on, or removing ones that are absent, keeps the length
      // the same, so nothing is saved or announced.
      if (left.length < twoFa.channels.length) {
        twoFa.channels = left;
        announce(server, account, "2fa_settings_updated");
      }
      return {};
    },
  },

  "accounts.totp.channels.send_code": {
    params: v.object({ secret: v.optional(text), check_throttle: v.optional(v.boolean()) }),
    handle({ server, account }, params) {
      // Resolved before the channel check, so a missing or malformed secret fails even when no
      // message would be sent.
      const secret = pickSecret(account, params.secret);
      // The setting is in milliseconds and the client gets seconds: 60,000 becomes 60.
      const fullPause = server.numbers.telegramCodeThrottle / 1000;
      if (!hasTelegramChannel(account)) {
        return { messages: [], interval: fullPause };
      }
      const pause = getTelegramCodeCooldown(server, account);
      // The pause is enforced here only if the client asks for it with check_throttle. The
      // interval then holds the time left, such as 40 after 20 of 60 seconds.
      if (params.check_throttle && pause > 0) {
        return { messages: [{ channel: "telegram", error: { code: "throttled" } }], interval: pause };
      }
      const isSent = sendTelegramCode(server, account, secret);
      // A failed delivery is reported inside the message and not thrown, so the call itself still
      // succeeds.
      const error = isSent ? {} : { error: { code: "unknown_error" } };
      return { messages: [{ channel: "telegram", ...error }], interval: fullPause };
    },
  },

  "accounts.totp.settings.get": {
    params: emptyObject,
    // "confirm_withdrawal" is reported as enabled whatever protectedActions holds, in line with
    // the setter below, which ignores requests to exclude it.
    handle: ({ account }) => ({
      channels: account.twoFa.channels.map((channel) => channel.kind),
      available_channels: Object.values(TwoFaProviderKind),
      actions: SWITCHABLE_ACTIONS.map((type) => ({
        type,
        enabled: type === "confirm_withdrawal" || account.twoFa.protectedActions.includes(type),
      })),
      required_actions: getActionsThatNeedProof(account),
    }),
  },

  "accounts.totp.settings.set": {
    params: v.object({ included: v.array(action), excluded: v.array(action) }),
    handle({ server, account }, { included, excluded }) {
      const { twoFa } = account;
      // Additions go in first and exclusions are applied afterwards, so an action named in both
      // lists ends up unprotected, except "confirm_withdrawal".
      const actions = new Set([...twoFa.protectedActions, ...included]);
      for (const type of excluded) {
        if (type !== "confirm_withdrawal") {
          actions.delete(type);
        }
      }
      // Filtering the fixed list gives a stable order whatever the request's order was, and drops
      // accepted actions that can't be switched.
      twoFa.protectedActions = SWITCHABLE_ACTIONS.filter((type) => actions.has(type));
      announce(server, account, "2fa_settings_updated");
      return {};
    },
  },
};
