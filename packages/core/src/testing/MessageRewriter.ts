import { crc32 } from "node:zlib";
import { isRecord } from "common";

const AMOUNTS = /^(total|amount|rate|fee|limit|accrued|(from|to)_amount|min_withdrawal_amount)$/;
const IDS = /^((from_|to_)?wallet_)?id$/;
const TIMES = /^(created_at|timestamp)$/;
/** The parameters that ask for the records after the one with this time. */
const PAGE_STARTS = /^(last_ts|to_datetime)$/;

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

  /** Only accepts the id or the time of a record if the app returns it exactly as it got it. */
  toSandbox(text: string): string {
    return JSON.stringify(
      JSON.parse(text, (name, value) => {
        const other = PAGE_STARTS.test(name) ? undefined : value;
        return this._originals.get(value) ?? other;
      }),
    );
  }

  /** Returns the new value, or `undefined` to leave it out. */
  private _rewrite(name: string, value: unknown): unknown {
    if (value === null) {
      return undefined;
    }
    if (value === "" || (Array.isArray(value) && value.length === 0)) {
      return null;
    }
    if (typeof value === "string") {
      return this._rewriteText(name, value);
    }
    if (Array.isArray(value) && value.length === 1 && name === "addresses") {
      return [{ ...value[0], network: null }];
    }
    if (!isRecord(value)) {
      return value;
    }
    if ("access_token" in value) {
      return { ...value, multi_factor_token: null };
    }
    if ("front_info" in value) {
      // Only describe the sides of a transaction that belong to the user's wallets.
      const { from_currency, from_amount, to_currency, to_amount, ...others } = value;
      return {
        ...others,
        ...("from_wallet_id" in value && { from_currency, from_amount }),
        ...("to_wallet_id" in value && { to_currency, to_amount }),
      };
    }
    return "id" in value ? { ...value, unknown: {} } : value;
  }

  private _rewriteText(name: string, text: string): unknown {
    if (AMOUNTS.test(name)) {
      return Number(text);
    }
    const isTime = TIMES.test(name);
    if (!isTime && !IDS.test(name)) {
      return text;
    }
    const number = isTime ? Date.parse(text) : crc32(text);
    this._originals.set(number, text);
    return number;
  }
}
