import { useRoot } from "core";
import { useEffect, useRef, useState } from "react";
import { useNavigationGetIsFocused } from "../screenFocus";
import { useBaseErrorDescription } from "../useBaseErrorDescription";
import { TwoFaSecretState } from "./TwoFaSecretState";

/** For screens where the user links an authenticator app. Provides the secret while the screen is visible. */
export function useSetTwoFaGenerateSecret(
  onSecretGenerated?: (secret: string) => void,
  initialSecret?: string,
) {
  const root = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const [getError, setError] = useBaseErrorDescription();
  const latestOnSecretGenerated = useRef(onSecretGenerated);
  latestOnSecretGenerated.current = onSecretGenerated;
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
