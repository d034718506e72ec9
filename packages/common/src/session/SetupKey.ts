import { type Either, isRecord, type JsonStore, success, UNKNOWN_ERROR } from "../basics";

/** The name under which the setup key is stored while the user links an authenticator app. */
export const TWO_FA_SECRET = "twoFaSecret";

/** Milliseconds. A setup key expires after this time, because another person may have seen it. */
const LIFETIME = 60 * 60_000;

/** The secret that the server and an authenticator app are about to share. */
export interface SetupKey {
  secret: string;
  madeAt: number;
}

export function isSetupKeyExpired({ madeAt }: SetupKey, now: number): boolean {
  // Also let a key expire if its date is far in the future, because the user may have set the clock back.
  return Math.abs(now - madeAt) >= LIFETIME;
}

/** Succeeds with `undefined` if there is no key or if it has expired. */
export async function readSetupKey(
  store: JsonStore & { delete(key: string): Promise<Either> },
  now: number,
): Promise<Either<SetupKey | undefined>> {
  const stored = await store.get(TWO_FA_SECRET);
  if (!stored.success) {
    // A damaged key never becomes readable, so create a new one.
    return stored.left.kind === UNKNOWN_ERROR ? success(undefined) : stored;
  }
  if (typeof stored.right === "string" && stored.right !== "") {
    // Earlier versions of the app didn't store a date. Let a key from such a version expire in an hour.
    const key = { secret: stored.right, madeAt: now };
    await store.set(TWO_FA_SECRET, key);
    return success(key);
  }
  const { secret, madeAt } = isRecord(stored.right) ? stored.right : {};
  if (typeof secret !== "string" || typeof madeAt !== "number") {
    return success(undefined);
  }
  if (isSetupKeyExpired({ secret, madeAt }, now)) {
    await store.delete(TWO_FA_SECRET);
    return success(undefined);
  }
  return success({ secret, madeAt });
}
