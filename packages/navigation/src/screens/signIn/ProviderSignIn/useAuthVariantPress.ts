import { throttleLeading } from "common";
import { useRoot } from "core";
import { useMemo } from "react";
import { OAuthVariant } from "./OAuthVariant";
import { signInWithGoogle } from "./signInWithGoogle";

/** Milliseconds during which further presses are ignored. After that, Google's own window covers the button. */
const PAUSE = 1000;

/** Returns a function that signs in with a provider. */
export function useAuthVariantPress(): (variant: OAuthVariant) => void {
  const root = useRoot();
  return useMemo(() => {
    // While a Google sign-in is open, a second one would be rejected, and the result of the first would be lost.
    const askGoogle = throttleLeading(() => void signInWithGoogle(root), PAUSE);
    return (variant) =>
      variant === OAuthVariant.Google ? askGoogle() : void root.appleOAuth2Provider.signIn();
  }, [root]);
}
