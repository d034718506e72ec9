import { isRecord } from "common";

const MASK = "***";
const PERSONAL_METHOD = /^(?:accounts\.(?:data\.|documents\.|update$)|rating\.create$)/;

/** What a user tells about himself in these calls is nobody else's business: no log and no report holds it. */
export function isPersonalMethod(method: string): boolean {
  return PERSONAL_METHOD.test(method);
}

export function hideValues(values: unknown): unknown {
  return isRecord(values) ? Object.fromEntries(Object.keys(values).map((name) => [name, MASK])) : undefined;
}
