import { crc32 } from "node:zlib";
import { isRecord } from "common";

const AMOUNTS = /^(total|amount|rate|fee|limit|accrued|(from|to)_amount|min_withdrawal_amount)$/;
const OPTIONAL_LISTS = /^(tags|files|address_types|(white|black)_ips|currencies_(in|out))$/;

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
    return JSON.stringify(
      JSON.parse(text, (name, value) => {
        // The app always sends the id of a transaction as text, because it may come from a link.
        const sent = name === "transaction_id" ? Number(value) : value;
        return this._originals.get(sent) ?? value;
      }),
    );
  }

  /** Returns the new value, or `undefined` to leave it out. */
  private _rewrite(name: string, value: unknown): unknown {
    if (value === "") {
      return null;
    }
    if (typeof value === "string" && AMOUNTS.test(name)) {
      return Number(value);
    }
    if (Array.isArray(value) && value.length === 0 && OPTIONAL_LISTS.test(name)) {
      return undefined;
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
    // The ids of wallets and limits are always text.
    if (typeof value.id !== "string" || "total" in value || "period" in value) {
      return value;
    }
    return {
      ...value,
      id: this._toNumber(value.id, crc32),
      ...("ip" in value && { created_at: this._toNumber(value.created_at, Date.parse) }),
      unknown: {},
    };
  }

  private _toNumber(original: unknown, convert: (text: string) => number): number {
    const number = convert(String(original));
    this._originals.set(number, original);
    return number;
  }
}
