import { throttleLeading } from "common";
import { useRoot } from "core";
import { useMemo } from "react";
import { OAuthVariant } from "./OAuthVariant";
import { signInWithGoogle } from "./signInWithGoogle";

/** Milliseconds during which further presses are ignored. After that, Google's own window usually covers the button. */
const PAUSE = 1000;

/** Returns a function that signs in with a provider. */
export function useAuthVariantPress(): (variant: OAuthVariant) => void {
  const root = useRoot();
  return useMemo(() => {
    // A double press must not start two sign-ins, because Google's library can only handle one at a time.
    const askGoogle = throttleLeading(() => void signInWithGoogle(root), PAUSE);
    return (variant) =>
      variant === OAuthVariant.Google ? askGoogle() : void root.appleOAuth2Provider.signIn();
  }, [root]);
}
