import type { TwoFaProviderKind } from "api";
import { useMemo } from "react";
import { useRoot } from "../../root/useRoot";

/**
 * Requests one-time codes through Telegram. Use this in observer components. `interval` is the number of seconds until
 * another code can be requested. It isn't updated as time passes.
 */
export function useSendTelegramOtp() {
  const { otp } = useRoot();
  const actions = useMemo(
    () => ({
      resetInterval: () => {
        otp.telegramOtpInterval = 0;
      },
      sendOtp: (
        provider: TwoFaProviderKind | null,
        { forceChannel, check_throttle = true }: { forceChannel: boolean; check_throttle?: boolean },
        secret?: string,
      ) => otp.requestOptToTelegram(provider, { forceChannel, check_throttle }, secret),
      sendRestOtp: () => otp.requestOptToTelegramViaRest(),
      setTelegramChannel: () => otp.setTelegramChannel(),
    }),
    [otp],
  );
  return { interval: otp.telegramOtpInterval, ...actions };
}
