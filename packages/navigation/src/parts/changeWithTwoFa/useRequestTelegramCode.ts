import { useSendTelegramOtp } from "core";
import { useCallback, useRef } from "react";
import { useLoadWhenReady } from "../../loading";

export interface TelegramCodeRequest {
  /** The key that the code is generated from. Only needed while two-factor authentication is off. */
  secret?: string;
  /** Whether to wait until the user requests a code themselves. */
  isOnDemand?: boolean;
}

/**
 * Requests a one-time code by Telegram when the screen opens. The user can also request a code themselves. If `request`
 * is `null`, the hook does nothing. Only use this in observer components.
 */
export function useRequestTelegramCode(request: TelegramCodeRequest | null, onFailure?: () => void) {
  const { interval, resetInterval, sendOtp } = useSendTelegramOtp();
  const hasRequestedCode = useRef(false);
  const latest = useRef({ request, onFailure });
  latest.current = { request, onFailure };
  const sendCode = useCallback(async () => {
    if (latest.current.request) {
      const sent = await sendOtp(latest.current.request.secret);
      if (!sent.success) {
        latest.current.onFailure?.();
      }
    }
  }, [sendOtp]);
  const isAutomatic = request !== null && !request.isOnDemand;
  useLoadWhenReady(
    useCallback(() => {
      if (isAutomatic && !hasRequestedCode.current) {
        hasRequestedCode.current = true;
        void sendCode();
      }
    }, [isAutomatic, sendCode]),
  );
  return {
    onTwoFaResendCode: request ? sendCode : undefined,
    resendCodeInterval: interval,
    resetInterval,
  };
}
