import { crc32 } from "node:zlib";
import { isRecord } from "common";

const AMOUNTS = /^(total|amount|rate|fee|limit|accrued|(from|to)_amount|min_withdrawal_amount)$/;
/** Notifications refer to their kind by `group_id` and `message_id`, which are always text. */
const IDS = /^(?!group_|message_|user_)(\w+_)?id$/;
const TIMES = /^(created_at|timestamp)$/;

/**
 * Rewrites the messages between the app and the sandbox, to test that the app also works with other servers. They may
 * send ids, times and amounts as numbers, leave out empty values, add unknown ones, and send events without data.
 */
export class MessageRewriter {
  /** The sandbox's ids and times, by the number that the app gets instead. */
  private readonly _originals = new Map<unknown, unknown>();

  toApp(text: string): string {
    const message = JSON.parse(text, (name, value) => this._rewrite(name, value));
    if ("result" in message) {
      message.error = null;
    } else if (/^(wallet_balance_update|withdrawal_complete)$/.test(message.params?.type)) {
      message.params.data = null;
    }
    return JSON.stringify(message);
  }

  /** Only restores an id or a time if the app returns it exactly as it got it. */
  toSandbox(text: string): string {
    return JSON.stringify(JSON.parse(text, (_name, value) => this._originals.get(value) ?? value));
  }

  /** Returns the new value, or `undefined` to leave it out. */
  private _rewrite(name: string, value: unknown): unknown {
    if (value === "" || (Array.isArray(value) && value.length === 0)) {
      return null;
    }
    if (typeof value === "string") {
      if (AMOUNTS.test(name)) {
        return Number(value);
      }
      if (IDS.test(name)) {
        return this._toNumber(value, crc32);
      }
      return TIMES.test(name) ? this._toNumber(value, Date.parse) : value;
    }
    if (Array.isArray(value) && value.length === 1 && name === "addresses") {
      return [{ ...value[0], network: null }];
    }
    if (!isRecord(value)) {
      return value ?? undefined;
    }
    if ("access_token" in value) {
      return { ...value, multi_factor_token: null };
    }
    return "id" in value ? { ...value, unknown: {} } : value;
  }

  private _toNumber(original: string, convert: (text: string) => number): number {
    const number = convert(original);
    this._originals.set(number, original);
    return number;
  }
}
