import { TwoFaProviderKind } from "api";
import { urlLinks, useRoot } from "core";
import { useAppNavigation } from "../../../appNavigation";
import { useSetupKey } from "./useSetupKey";

/**
 * Returns the setup key, and what the user can do with it before entering the first code. Only use this in observer
 * components.
 */
export function useSetupKeyActions(providerKind: TwoFaProviderKind) {
  const { location } = useRoot();
  const appNavigation = useAppNavigation();
  const {
    getSecret,
    getError,
    getHasAuthenticator,
    onCopySecret,
    onOpenAuthenticator,
    onInstallAuthenticator,
  } = useSetupKey();
  const secret = getSecret();
  const canInstall = providerKind === TwoFaProviderKind.Common;
  return {
    secret,
    /** The reason why there is no key. */
    error: secret === undefined ? getError() : undefined,
    onCopySecret: () => void onCopySecret(),
    onOpenAuthenticator: () =>
      void (canInstall && getHasAuthenticator() === false ? onInstallAuthenticator() : onOpenAuthenticator()),
    onInstallAuthenticator: () => void onInstallAuthenticator(),
    showQr: () => appNavigation.open("TwoFaShowSecretQr", { secret }),
    enterCode: () => appNavigation.open("PromptOtpToEnableTwoFa", { providerKind, secret }),
    explainKey: () => void location.open(urlLinks.whatIsTwoFaSetupKey),
  };
}
