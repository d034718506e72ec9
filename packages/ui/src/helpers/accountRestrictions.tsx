import { useTheme } from "common/views";
import { UserStatusError, useRoot, useStrings } from "core";
import { Fragment, type ReactElement, useMemo } from "react";
import { InfoSvg } from "../icons";
import { WarningSvg } from "../images";

// Use these hooks in observer components. Other components don't re-render when the values change.

export function useIsExchangeAllowed(): { isExchangeAllowed: boolean } {
  return { isExchangeAllowed: useRoot().configExchange.exchangeConfig?.is_active ?? false };
}

export function useIsSuspended(): boolean {
  return useRoot().accountStore.account?.settings.is_suspended ?? false;
}

/** Returns the text of the banner about the account's state, or `null` if there is no banner. */
export function useStateErrorText(): string | null {
  const strings = useStrings();
  const { userStatusError } = useRoot().userStatusErrorDetector;
  switch (userStatusError) {
    case UserStatusError.Verification:
      return strings.Status_KYC_Required;
    case UserStatusError.Suspended:
    case UserStatusError.Banned:
      return strings.Status_Suspended;
    default:
      return null;
  }
}

/** Returns the background colour of the banner about the account's state, or `null` if there is no banner. */
export function useStateErrorColor(): string | null {
  const { palette } = useTheme();
  const { userStatusError } = useRoot().userStatusErrorDetector;
  if (userStatusError === undefined) {
    return null;
  }
  return userStatusError === UserStatusError.Verification ? palette.info : palette.blackout;
}

/** Returns the icon of the banner about the account's state, or an empty element if there is no banner. */
export function useStateErrorIcon(): ReactElement {
  const { palette } = useTheme();
  const { userStatusError } = useRoot().userStatusErrorDetector;
  return useMemo(() => {
    if (userStatusError === undefined) {
      return <Fragment />;
    }
    const Icon = userStatusError === UserStatusError.Verification ? InfoSvg : WarningSvg;
    return <Icon width={22} height={22} color={palette.whitey} />;
  }, [userStatusError, palette.whitey]);
}

export function useIsSuspendedOrBanned(): boolean {
  const { userStatusError } = useRoot().userStatusErrorDetector;
  return userStatusError === UserStatusError.Suspended || userStatusError === UserStatusError.Banned;
}
