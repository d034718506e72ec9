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
      sendOtp: (secret?: string) => otp.requestOptToTelegram(secret),
      sendRestOtp: () => otp.requestOptToTelegramViaRest(),
      setTelegramChannel: () => otp.setTelegramChannel(),
    }),
    [otp],
  );
  return { interval: otp.telegramOtpInterval, ...actions };
}
