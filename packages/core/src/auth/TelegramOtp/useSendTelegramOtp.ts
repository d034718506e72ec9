import { useEffect, useMemo } from "react";
import { useRoot } from "../../root/useRoot";

/**
 * Requests one-time codes through Telegram. Use this in observer components. `interval` is the number of seconds until
 * another code can be requested. It isn't updated as time passes.
 */
export function useSendTelegramOtp() {
  const { otp } = useRoot();
  const actions = useMemo(
    () => ({
      resetInterval: () => otp.reset(),
      sendOtp: (secret?: string) => otp.requestOptToTelegram(secret),
      sendRestOtp: () => otp.requestOptToTelegramViaRest(),
      setTelegramChannel: () => otp.setTelegramChannel(),
    }),
    [otp],
  );
  // Clear the interval when the screen closes, because it would be out of date on the next one. If it's too soon for
  // another code then, the server reports the remaining time.
  useEffect(() => () => otp.reset(), [otp]);
  return { interval: otp.telegramOtpInterval, ...actions };
}
