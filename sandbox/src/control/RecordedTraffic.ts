/*
 * Keeps two bounded lists, one of received calls and one of sent messages, each stamped with the
 * server's time. Parameters of a call pass through `mask` first, and the same masked copy is
 * stored and logged.
 */
import type { OpaqueId } from "api";
import type { ServerTime } from "../clock";
import type { ReceivedCall, SentMessage } from "./SandboxControl";

const KEPT_RECORDS = 1000;
const SECRETS = new Set([
  "access_token",
  "auth_result",
  "biometry_signature",
  "code",
  "code_2fa",
  "filedata",
  "multi_factor_token",
  "old_pin",
  "payload",
  "pin",
  "refresh_token",
  "secret",
  "server_signature",
  "token",
]);

const MAX_TEXT_LENGTH = 500;
const MAX_DEPTH = 8;

/** Masks secrets, and cuts off long texts and deeply nested values. */
function mask(value: unknown, level = 0): unknown {
  if (typeof value === "string") {
    return value.length > MAX_TEXT_LENGTH ? `${value.slice(0, MAX_TEXT_LENGTH)}…` : value;
  }
  if (typeof value !== "object" || value === null) {
    return value;
  }
  // The outermost value has level 0, so an object or array eight levels down becomes "…", while
  // plain values there stay. This also ends the recursion for circular values.
  if (level === MAX_DEPTH) {
    return "…";
  }
  if (Array.isArray(value)) {
    return value.map((item) => mask(item, level + 1));
  }
  // A listed name hides its whole value, whatever its type. Other members are copied, so the
  // caller's object stays unchanged.
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      SECRETS.has(name) ? "***" : mask(member, level + 1),
    ]),
  );
}

/** The latest requests from clients, and the latest messages to phones and to Telegram, without their secrets. */
export class RecordedTraffic {
  readonly calls: ReceivedCall[] = [];
  readonly messages: SentMessage[] = [];

  constructor(
    private readonly time: ServerTime,
    private readonly log: (line: string) => void,
  ) {}

  addCall(kind: ReceivedCall["kind"], name: string, params: unknown, accountId?: OpaqueId): void {
    const shown = mask(params);
    this.add(this.calls, {
      at: this.now(),
      kind,
      name,
      params: shown,
      ...(accountId && { account_id: accountId }),
    });
    // `JSON.stringify` returns undefined when there are no parameters.
    this.log(`${name} ${JSON.stringify(shown) ?? ""}`);
  }

  addMessage(message: Omit<SentMessage, "at">): void {
    this.add(this.messages, { at: this.now(), ...message });
  }

  clear(): void {
    // Empties the arrays in place, because the fields are readonly and readers may hold them.
    this.calls.length = 0;
    this.messages.length = 0;
  }

  private now(): string {
    return new Date(this.time.now()).toISOString();
  }

  private add<T>(list: T[], record: T): void {
    list.push(record);
    // Trims in blocks rather than on every call: the 2001st record removes the oldest 1000 and
    // leaves 1001.
    if (list.length > KEPT_RECORDS * 2) {
      list.splice(0, KEPT_RECORDS);
    }
  }
}
