/*
 * Ties one `TwoFaSecretState` to a mounted component and hands its members to the screen. React
 * keeps the state object from the first render, so each render returns the same `members` object.
 * After mounting, the effect subscribes the state, and the value returned by `subscribe` serves as
 * the cleanup.
 */
import { useRoot } from "core";
import { useEffect, useRef, useState } from "react";
import { useNavigationGetIsFocused } from "../screenFocus";
import { useBaseErrorDescription } from "../useBaseErrorDescription";
import { TwoFaSecretState } from "./TwoFaSecretState";

/**
 * For screens where the user links an authenticator app. Creates the secret when the screen becomes visible, unless
 * there already is one.
 */
export function useSetTwoFaGenerateSecret(
  onSecretGenerated?: (secret: string) => void,
  initialSecret?: string,
) {
  const root = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const [getError, setError] = useBaseErrorDescription();
  // The state object outlives the render that created it. It calls back through this ref, which
  // each render points at the newest callback, so an inline function from the caller never goes
  // stale.
  const latestOnSecretGenerated = useRef(onSecretGenerated);
  latestOnSecretGenerated.current = onSecretGenerated;
  // Later changes of `root` or `initialSecret` have no effect, because the initializer's result is
  // kept.
  const [{ state, members }] = useState(() => {
    const state = new TwoFaSecretState(
      root,
      {
        getIsFocused,
        setError,
        onSecretGenerated: (secret) => latestOnSecretGenerated.current?.(secret),
      },
      initialSecret,
    );
    const members = {
      secretBox: state.secretBox,
      getSecret: state.getSecret,
      getOtpAuthUri: state.getOtpAuthUri,
      getHasAuthenticator: state.getHasAuthenticator,
      getError,
      setError,
      getIsFocused,
      onCopySecret: state.onCopySecret,
      onDirectlyOpenAuthenticator: state.onDirectlyOpenAuthenticator,
      onOpenAuthenticator: state.onOpenAuthenticator,
      onOpenGoogleAuthenticator: state.onOpenAuthenticator,
      onOpenAppleKeyManager: state.onOpenAuthenticator,
      onInstallAuthenticator: state.onInstallAuthenticator,
      getAuthenticatorStoreLinks: state.getAuthenticatorStoreLinks,
    };
    return { state, members };
  });
  useEffect(() => state.subscribe(), [state]);
  return members;
}
