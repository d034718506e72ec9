import { TWO_FA_SECRET } from "common";
import { useRoot } from "core";
import { useSetTwoFaGenerateSecret } from "ui";

/**
 * Provides the key that the server and an authenticator are about to share. The key is stored, because users may
 * already have entered it in their authenticator when the app restarts or the layout changes. Pass `initialSecret` if
 * the screen already has the key.
 */
export function useSetupKey(initialSecret?: string) {
  const { jsonSecureKeyValueStore } = useRoot();
  return useSetTwoFaGenerateSecret(
    (secret) => void jsonSecureKeyValueStore.set(TWO_FA_SECRET, secret),
    initialSecret,
  );
}
