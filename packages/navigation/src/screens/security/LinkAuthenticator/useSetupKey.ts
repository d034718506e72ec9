import { TWO_FA_SECRET, TWO_FA_SECRET_DATE } from "common";
import { useRoot } from "core";
import { useSetTwoFaGenerateSecret } from "ui";

/**
 * The key that the server and an authenticator are about to share. It is kept until they do: a user who comes back, after
 * a restart or in another layout, may have entered it already.
 */
export function useSetupKey() {
  const { jsonSecureKeyValueStore } = useRoot();
  return useSetTwoFaGenerateSecret((secret) => {
    void jsonSecureKeyValueStore.set(TWO_FA_SECRET_DATE, Date.now());
    void jsonSecureKeyValueStore.set(TWO_FA_SECRET, secret);
  });
}
