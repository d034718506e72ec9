import { type Either, isRecord, type JsonStore, success } from "../basics";

/** Where the setup key is kept while the user links an authenticator. */
export const TWO_FA_SECRET = "twoFaSecret";

/** Whoever saw it longer ago may have been somebody else: who comes next gets a new one. */
const LIFE = 60 * 60_000;

/** What the server and an authenticator are about to share. */
export interface SetupKey {
  secret: string;
  madeAt: number;
}

export function isSetupKeyOld({ madeAt }: SetupKey, now: number): boolean {
  // A clock that was set back makes none last longer.
  return Math.abs(now - madeAt) >= LIFE;
}

/** Gives nothing where there is none that still holds. */
export async function readSetupKey(
  store: JsonStore & { delete(key: string): Promise<Either> },
  now: number,
): Promise<Either<SetupKey | undefined>> {
  const stored = await store.get(TWO_FA_SECRET);
  if (!stored.success) {
    return stored;
  }
  if (typeof stored.right === "string" && stored.right !== "") {
    // Earlier versions kept no date: it has an hour from now.
    const key = { secret: stored.right, madeAt: now };
    await store.set(TWO_FA_SECRET, key);
    return success(key);
  }
  const { secret, madeAt } = isRecord(stored.right) ? stored.right : {};
  if (typeof secret !== "string" || typeof madeAt !== "number") {
    return success(undefined);
  }
  if (isSetupKeyOld({ secret, madeAt }, now)) {
    await store.delete(TWO_FA_SECRET);
    return success(undefined);
  }
  return success({ secret, madeAt });
}
