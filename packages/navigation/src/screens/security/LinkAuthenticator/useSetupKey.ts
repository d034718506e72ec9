import { type SetupKey, TWO_FA_SECRET } from "common";
import { useRoot } from "core";
import { useSetTwoFaGenerateSecret } from "ui";

/**
 * The key that the server and an authenticator are about to share. It is kept for a while: a user who comes back, after a
 * restart or in another layout, may have entered it already.
 */
export function useSetupKey() {
  const { jsonSecureKeyValueStore, time } = useRoot();
  return useSetTwoFaGenerateSecret((secret) => {
    const key: SetupKey = { secret, madeAt: time.now() };
    void jsonSecureKeyValueStore.set(TWO_FA_SECRET, key);
  });
}
