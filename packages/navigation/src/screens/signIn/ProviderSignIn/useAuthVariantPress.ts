import { throttleLeading } from "common";
import { useRoot } from "core";
import { useMemo } from "react";
import { OAuthVariant } from "./OAuthVariant";
import { signInWithGoogle } from "./signInWithGoogle";

/** Milliseconds until Google's own window lies over the button. */
const PAUSE = 1000;

/** Signs in with the provider that was pressed. */
export function useAuthVariantPress(): (variant: OAuthVariant) => void {
  const root = useRoot();
  return useMemo(() => {
    // Google refuses a second question while the first is open, and the answer to the first would be lost.
    const askGoogle = throttleLeading(() => void signInWithGoogle(root), PAUSE);
    return (variant) =>
      variant === OAuthVariant.Google ? askGoogle() : void root.appleOAuth2Provider.signIn();
  }, [root]);
}
