import { useTheme } from "common/views";
import { UserStatusError, useRoot, useStrings } from "core";
import { Fragment, type ReactElement, useMemo } from "react";
import { InfoSvg } from "../icons";
import { WarningSvg } from "../images";

// All of these are for observing views, which redraw when the account's state changes.

export function useIsExchangeAllowed(): { isExchangeAllowed: boolean } {
  return { isExchangeAllowed: useRoot().configExchange.exchangeConfig?.is_active ?? false };
}

export function useIsSuspended(): boolean {
  return useRoot().accountStore.account?.settings.is_suspended ?? false;
}

/** Text of the banner that marks the account, if it needs one. */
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

/** Ground of that banner. */
export function useStateErrorColor(): string | null {
  const { palette } = useTheme();
  const { userStatusError } = useRoot().userStatusErrorDetector;
  if (userStatusError === undefined) {
    return null;
  }
  return userStatusError === UserStatusError.Verification ? palette.info : palette.blackout;
}

/** Icon of that banner. Without one, an element that draws nothing. */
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
