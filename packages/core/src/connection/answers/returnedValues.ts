import type { JsonRpcMethod, JsonRpcParams } from "api";
import { isRecord } from "common";
import { INVALID, type Reader, text } from "./valueReaders";

/** The server may use numbers as ids for one kind of record, and the same digits as text for another. */
type RecordKind =
  | "account"
  | "account data"
  | "advert"
  | "document"
  | "IP address"
  | "limit"
  | "notification"
  | "pay link"
  | "session"
  | "transaction"
  | "wallet"
  | "withdrawal";

type NamesOf<Params> = Params extends unknown ? keyof Params : never;

/**
 * The names of the parameters that contain ids or times of records. `user_id` isn't one of them, because users choose it
 * themselves.
 */
type ReturnedName<M extends JsonRpcMethod> = Exclude<
  Extract<NamesOf<JsonRpcParams<M>>, "id" | `${string}_id` | `${string}_ids` | "last_ts" | "to_datetime">,
  "user_id"
>;

/** Which records the ids and times in the parameters of calls belong to. The compiler reports missing parameters. */
const returnedParameters: {
  [M in JsonRpcMethod as ReturnedName<M> extends never ? never : M]: Record<ReturnedName<M>, RecordKind>;
} = {
  "accounts.data.update": { id: "account data" },
  "accounts.documents.update": { id: "document" },
  "accounts.ip_settings.update": { id: "IP address" },
  "accounts.ip_settings.delete": { id: "IP address" },
  "sessions.delete": { session_id: "session" },
  "sessions.history.pagination": { last_ts: "session" },
  "wallets.update": { wallet_id: "wallet" },
  "wallets.addresses.create": { wallet_id: "wallet" },
  "wallets.addresses.update": { wallet_id: "wallet" },
  "addresses.pay_links.update": { id: "pay link" },
  "wallets.transactions": { wallets_ids: "wallet", last_ts: "transaction" },
  "wallets.transactions.get": { transaction_id: "transaction" },
  "wallets.transactions.report_token.create": { wallets_ids: "wallet", transaction_id: "transaction" },
  "wallets.transactions.exchange_token.create": { from_wallet_id: "wallet", to_wallet_id: "wallet" },
  "wallets.withdrawals.create": { wallet_id: "wallet" },
  "wallets.withdrawals.confirm": { withdrawal_id: "withdrawal" },
  "wallets.limits": { wallets_ids: "wallet" },
  "wallets.limits.create": { wallet_id: "wallet" },
  "wallets.limits.delete": { limit_id: "limit" },
  "wallets.limits.delete.cancel": { limit_id: "limit" },
  "logs.find": { to_datetime: "notification" },
};

/** The ids and times that the app has converted to text, as the server has sent them. */
const originals = new Map<string, unknown>();

/** Returns an id as text, because links contain ids. `restoreReturnedValues` undoes this when the app sends the id. */
export function id(kind: RecordKind): Reader<string> {
  return returned(kind, (value) => (typeof value === "number" ? String(value) : text(value)));
}

/** Also use this for times that the app sends back to the server, to load the next page of a list. */
export function returned(kind: RecordKind, read: Reader<string>): Reader<string> {
  return (value) => {
    const usable = read(value);
    if (usable !== INVALID && usable !== value) {
      originals.set(getKey(kind, usable), value);
    }
    return usable;
  };
}

/** Returns the parameters of a call with the ids and times of records exactly as the server has sent them. */
export function restoreReturnedValues(method: JsonRpcMethod, params: unknown): unknown {
  const kinds: Partial<Record<JsonRpcMethod, Record<string, RecordKind>>> = returnedParameters;
  if (!isRecord(params)) {
    return params;
  }
  const restored = Object.entries(kinds[method] ?? {}).map(([name, kind]) => [
    name,
    restore(kind, params[name]),
  ]);
  return { ...params, ...Object.fromEntries(restored) };
}

function restore(kind: RecordKind, value: unknown): unknown {
  return Array.isArray(value)
    ? value.map((item) => restore(kind, item))
    : (originals.get(getKey(kind, value)) ?? value);
}

function getKey(kind: RecordKind, usable: unknown): string {
  return `${kind} ${usable}`;
}
