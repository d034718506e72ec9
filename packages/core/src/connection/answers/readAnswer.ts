/*
 * Turns untyped data from the server into the types that the app works with. Two tables assign a
 * reader to each method and to each known event type, and `readAnswer` and `readEvent` look up the
 * reader and run it. Readers are built from smaller ones, and an invalid part either gets a
 * default, is left out or makes the part around it invalid too. If `INVALID` reaches the top, the
 * caller gets `undefined`, and `JsonRpcServerService` then drops the event without calling a
 * handler.
 */
import type { DocumentType, Empty, JsonRpcMethod, JsonRpcResult, ServerEvent } from "api";
import { isRecord } from "common";
import {
  account,
  accountChange,
  accountData,
  accountDocument,
  advert,
  blockchainNetwork,
  cryptoCurrency,
  fiatCurrency,
  getBiometricFlags,
  ipInfo,
  listedWallet,
  logItem,
  logSettings,
  payLink,
  rate,
  ratePoint,
  session,
  transaction,
  twoFaSettings,
  wallet,
  walletLimits,
} from "./records";
import {
  anyValue,
  decimal,
  flag,
  INVALID,
  list,
  nullable,
  number,
  optional,
  page,
  type Reader,
  record,
  strictList,
  strictOptional,
  text,
  textOrNumber,
} from "./valueReaders";

/**
 * Stands in for missing or invalid details of a PIN check, so that `is_valid` remains usable and
 * callers can read `next_allowed_attempt` without checking for `details` first.
 */
const NO_DETAILS = { next_allowed_attempt: null };

/** For answers that only confirm a call. Their content is ignored. */
const nothing: Reader<Empty> = () => ({});

/**
 * The mapped type demands a reader for each method, so a new method doesn't compile without one.
 * The choice of reader decides what an error costs: `list` leaves out a bad item, `strictList`
 * rejects the whole list, and `page` also lowers the total by the number of items left out.
 * `optional` replaces an invalid value, but `strictOptional` only a missing one. Use the strict
 * readers where a gap would mislead, as with fees and wallets. For `addresses.pay_links.get`, an
 * answer of `null` is read as `{}`, which means that there is no link.
 */
const answers: { [Method in JsonRpcMethod]: Reader<JsonRpcResult<Method>> } = {
  "accounts.auth": account,
  "accounts.update": account,
  "accounts.delete": nothing,
  "accounts.advert_code": record({ advert_code: text }),
  "accounts.register_fcm": nothing,
  "accounts.telegram.link": nothing,

  "accounts.pin.validate": record({
    is_valid: flag,
    details: optional(record({ next_allowed_attempt: nullable(text) }), NO_DETAILS),
  }),
  "accounts.pin.set": nothing,
  "accounts.biometrics.sign_in.add": getBiometricFlags,
  "accounts.biometrics.2fa.add": getBiometricFlags,
  "accounts.biometrics.delete": getBiometricFlags,
  "accounts.biometry.get_action_payload": record({ payload: text, server_signature: text }),
  "accounts.totp.set": nothing,
  "accounts.totp.delete": nothing,
  "accounts.totp.channels.set": nothing,
  "accounts.totp.channels.send_code": record({
    messages: optional(list(record({ channel: anyValue, error: anyValue })), []),
    interval: optional(number, 0),
  }),
  "accounts.totp.settings.get": twoFaSettings,
  "accounts.totp.settings.set": nothing,

  "accounts.data.get.list": record({ items: list(accountData) }),
  "accounts.data.create": accountData,
  "accounts.data.update": accountData,
  "accounts.documents.get.list": record({ items: list(accountDocument) }),
  "accounts.documents.upload": accountDocument,
  "accounts.documents.update": accountDocument,
  "accounts.documents.types": record({ items: list<DocumentType>(text) }),

  "sessions.list": list(session),
  "sessions.delete": nothing,
  "sessions.history.pagination": page(session),
  "accounts.ip_settings.get": record({
    white_ips: optional(list(ipInfo), []),
    black_ips: optional(list(ipInfo), []),
  }),
  "accounts.ip_settings.add": nothing,
  "accounts.ip_settings.update": nothing,
  "accounts.ip_settings.delete": nothing,
  "accounts.ip_settings.clear": nothing,

  // Invalid currencies are left out, because money in them couldn't be sent correctly. All others are kept.
  "currencies.crypto.list": list(cryptoCurrency),
  "currencies.fiat.list": list(fiatCurrency),
  "currencies.rates.get": record({ items: list(rate) }),
  "currencies.rates.history": record({ items: list(record({ currency: text, points: list(ratePoint) })) }),

  "wallets.list": strictOptional(strictList(listedWallet), []),
  "wallets.create": record({ wallet: listedWallet }),
  "wallets.update": optional(record({ wallet }), {}),
  "wallets.balance_history": record({ items: list(record({ amount: number, timestamp: text })) }),
  "wallets.addresses.create": record({ wallet }),
  "wallets.addresses.update": record({ wallet }),
  "wallets.addresses.validate": record({ is_valid: flag }),
  "wallets.deposit.create_link": record({ link: text }),
  "addresses.pay_links.get": (value) => record({ link: strictOptional(payLink) })(value ?? {}),
  "addresses.pay_links.create": record({ link: payLink }),
  "addresses.pay_links.update": record({ link: payLink }),
  "addresses.pay_links.code.generate": record({ code: text }),

  "wallets.transactions": page(transaction),
  "wallets.transactions.get": record({ transaction }),
  "wallets.transactions.report_token.create": record({ token: text }),
  "wallets.transactions.exchange_token.create": record({
    token: text,
    from_amount: decimal,
    to_amount: decimal,
    rate: decimal,
  }),
  "wallets.transactions.exchange": nothing,
  "wallets.withdrawals.estimated_fee": record({
    fees: strictOptional(strictList(record({ fee: decimal })), []),
  }),
  "wallets.withdrawals.create": record({ id: textOrNumber }),
  "wallets.withdrawals.confirm": nothing,

  "wallets.limits": record({ limits: strictOptional(walletLimits, []) }),
  "wallets.limits.create": record({ wallet_limit: record({ wallet_id: text, period: text }) }),
  "wallets.limits.delete": nothing,
  "wallets.limits.delete.cancel": nothing,

  "logs.find": page(logItem),
  "logs.get_settings": record({ settings: logSettings }),
  "logs.update_settings": nothing,
  "events.create": nothing,
  "rating.create": nothing,

  "ads.get": record({ items: list(advert) }),
  "blockchain_network.list": list(blockchainNetwork),
  "config.exchange": record({ is_active: flag }),
  // The server always answers this method with an error, so no result is valid.
  error: () => INVALID,
};

/**
 * An invalid wallet or advert discards its event. A `withdrawal_complete` event is still delivered
 * with `data` set to `undefined`, because the fact itself matters even if its transaction can't be
 * read. Handlers of `wallet_balance_update` get unchecked data.
 */
const events: { [Type in ServerEvent["type"]]: Reader<Extract<ServerEvent, { type: Type }>["data"]> } = {
  account_info: accountChange,
  wallet_balance_update: anyValue,
  withdrawal_complete: optional(transaction),
  wallet_create: wallet,
  wallet_visibility_change: wallet,
  push_advert: advert,
};

/**
 * Checks an answer from the server. Leaves out invalid values, and fills in defaults for some values that are invalid
 * or missing. Returns `undefined` if an essential value, such as a payment's fee, is invalid or missing. Values that
 * are read with `anyValue` aren't checked.
 */
export function readAnswer<M extends JsonRpcMethod>(
  method: M,
  result: unknown,
): JsonRpcResult<M> | undefined {
  // The method must be a key of `answers`, which its type ensures. `INVALID` stays internal, so
  // callers only need to check for `undefined`.
  const usable = answers[method](result);
  return usable === INVALID ? undefined : (usable as JsonRpcResult<M>);
}

/** Like `readAnswer`, but for events that the server sends. */
export function readEvent(event: unknown): ServerEvent | undefined {
  // Without a text type, no handler could tell what the event is about.
  if (!isRecord(event) || typeof event.type !== "string") {
    return undefined;
  }
  // The type comes from the server. Without the check for own members, a type such as "toString"
  // would find an inherited function and use it as a reader.
  const read = Object.hasOwn(events, event.type) ? events[event.type as ServerEvent["type"]] : undefined;
  // An event of an unknown type is passed on with its data unchecked.
  const data = read ? read(event.data) : event.data;
  // Builds a new object, so the received event stays unchanged and its other members are kept.
  return data === INVALID ? undefined : ({ ...event, data } as ServerEvent);
}
