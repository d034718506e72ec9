import { crc32 } from "node:zlib";
import { isRecord } from "common";

const AMOUNTS = /^(total|amount|rate|fee|limit|accrued|(from|to)_amount|min_withdrawal_amount)$/;
/** A record with one of these members has an `OpaqueId`, which other servers may send as a number. */
const SIGNS_OF_OPAQUE_ID = ["data", "files", "ip", "title_i18n", "user_id"];

/**
 * Rewrites the messages between the app and the sandbox, to test that the app also works with other servers. They may
 * send ids, times and amounts as numbers, leave out empty values, add unknown ones, and send events without data.
 */
export class MessageRewriter {
  /** The sandbox's ids and times, by the number that the app gets instead. */
  private readonly _originals = new Map<unknown, string>();

  toApp(text: string): string {
    const message = JSON.parse(text, (name, value) => this._rewrite(name, value));
    if (/^(wallet_balance_update|withdrawal_complete)$/.test(message.params?.type)) {
      message.params.data = null;
    }
    return JSON.stringify(message);
  }

  /** Restores the sandbox's ids and times. This only works if the app sends back exactly what it has received. */
  toSandbox(text: string): string {
    return JSON.stringify(JSON.parse(text, (_, value) => this._originals.get(value) ?? value));
  }

  /** Returns the new value, or `undefined` to leave it out. */
  private _rewrite(name: string, value: unknown): unknown {
    if (value === null) {
      return undefined;
    }
    if (value === "" || (Array.isArray(value) && value.length === 0)) {
      return null;
    }
    if (typeof value === "string" && AMOUNTS.test(name)) {
      return Number(value);
    }
    if (isRecord(value) && typeof value.id === "string") {
      // An answer that is a single record, such as a new withdrawal, has an `OpaqueId`, too.
      const isOpaque = name === "result" || SIGNS_OF_OPAQUE_ID.some((member) => member in value);
      const rewritten = { ...value, unknown: {}, id: isOpaque ? this._replace(value.id, crc32) : value.id };
      // Only sessions and IP addresses have an `OpaqueTime`, which other servers may send as a number.
      return "ip" in value && typeof value.created_at === "string"
        ? { ...rewritten, created_at: this._replace(value.created_at, Date.parse) }
        : rewritten;
    }
    return value;
  }

  private _replace(text: string, toNumber: (text: string) => number): number {
    const number = toNumber(text);
    this._originals.set(number, text);
    return number;
  }
}
