/*
 * Combines the setup key from `useSetupKey` with the navigation and links around it, so that a
 * view only has to render the result and call its functions.
 */
import { TwoFaProviderKind } from "api";
import { urlLinks, useRoot } from "core";
import { useAppNavigation } from "../../../appNavigation";
import { useSetupKey } from "./useSetupKey";

/** What the user does with the key on the way to his first code. For observing views. */
export function useLinkActions(providerKind: TwoFaProviderKind) {
  const { location } = useRoot();
  const way = useAppNavigation();
  const {
    getSecret,
    getError,
    getHasAuthenticator,
    onCopySecret,
    onOpenAuthenticator,
    onInstallAuthenticator,
  } = useSetupKey();
  const secret = getSecret();
  // Only the common provider can lead to an installation. The others go straight to
  // `onOpenAuthenticator`.
  const canInstall = providerKind === TwoFaProviderKind.Common;
  return {
    secret,
    /** Why there is no key. */
    error: secret === undefined ? getError() : undefined,
    onCopySecret: () => void onCopySecret(),
    // Only a definite `false` starts the installation. With any other answer, the authenticator is
    // opened.
    onOpenAuthenticator: () =>
      void (canInstall && getHasAuthenticator() === false ? onInstallAuthenticator() : onOpenAuthenticator()),
    onInstallAuthenticator: () => void onInstallAuthenticator(),
    showQr: () => way.open("TwoFaShowSecretQr", { secret }),
    enterCode: () => way.open("PromptOtpToEnableTwoFa", { providerKind, secret }),
    explainKey: () => void location.open(urlLinks.whatIsTwoFaSetupKey),
  };
}
