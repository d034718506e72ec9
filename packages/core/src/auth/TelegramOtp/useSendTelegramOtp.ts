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
  // Forget the interval when the screen closes. It isn't updated as time passes, so it would be too long on the next
  // screen. If the user then requests a code too soon, the server reports the remaining time.
  useEffect(() => () => otp.reset(), [otp]);
  return { interval: otp.telegramOtpInterval, ...actions };
}
