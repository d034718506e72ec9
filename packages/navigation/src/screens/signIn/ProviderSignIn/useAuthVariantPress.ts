import { useRoot } from "core";
import { useCallback } from "react";
import { OAuthVariant } from "./OAuthVariant";
import { signInWithGoogle } from "./signInWithGoogle";

/** Signs in with the provider that was pressed. */
export function useAuthVariantPress(): (variant: OAuthVariant) => void {
  const root = useRoot();
  return useCallback(
    (variant) =>
      void (variant === OAuthVariant.Google ? signInWithGoogle(root) : root.appleOAuth2Provider.signIn()),
    [root],
  );
}
