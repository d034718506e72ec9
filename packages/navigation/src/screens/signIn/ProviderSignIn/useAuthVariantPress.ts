import { throttleLeading } from "common";
import { useRoot } from "core";
import { useMemo } from "react";
import { OAuthVariant } from "./OAuthVariant";
import { signInWithGoogle } from "./signInWithGoogle";

/** Milliseconds until the provider's own window lies over the button. */
const PAUSE = 1000;

/**
 * Signs in with the provider that was pressed. A second press would have Google refuse the second question, and the answer to
 * the first one lost.
 */
export function useAuthVariantPress(): (variant: OAuthVariant) => void {
  const root = useRoot();
  return useMemo(
    () =>
      throttleLeading(
        (variant) =>
          void (variant === OAuthVariant.Google ? signInWithGoogle(root) : root.appleOAuth2Provider.signIn()),
        PAUSE,
      ),
    [root],
  );
}
