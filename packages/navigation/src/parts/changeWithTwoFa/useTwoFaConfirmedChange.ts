import { type JsonRpcMethod, type TwoFaProof, TwoFaProviderKind } from "api";
import { type Either, toISODateString } from "common";
import { useRoot } from "core";
import { useCallback, useRef } from "react";
import { useAppNavigation, useLeaveScreenWhen } from "../../appNavigation";
import type { Outcome } from "./ChangeWithTwoFaState";
import { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
import { useChangeWithTwoFaState } from "./useChangeWithTwoFaState";
import { type TelegramCodeRequest, useRequestTelegramCode } from "./useRequestTelegramCode";

type CodeProof = Extract<TwoFaProof, { code_2fa: string }>;

type ConfirmedChange<Result> = Outcome<Result> & {
  /**
   * The server method that makes the change. When users confirm with their fingerprint or face, they sign a payload for
   * this method.
   */
  method: JsonRpcMethod;
  /**
   * The request for a Telegram code, or `null` to request none. By default, the app requests a code if the user
   * receives their codes by Telegram.
   */
  telegramCode?: TelegramCodeRequest | null;
  onTelegramFailure?(): void;
  /**
   * Whether the change no longer needs a code, for example because it has already been made. By default, this is true
   * if two-factor authentication is off.
   */
  isObsolete?: boolean;
  /** Called once `isObsolete` is true, to leave the screen. By default, the app goes back. */
  leave?(): void;
} & (
    | { isCodeOnly?: false; send(proof: TwoFaProof): Promise<Either<Result>> }
    /** For changes that can only be confirmed with a code, and not with a fingerprint or face. */
    | { isCodeOnly: true; send(proof: CodeProof): Promise<Either<Result>> }
  );

/**
 * Sends a change when the user confirms it with a second factor. Returns props for `TwoFaCardSetCode` and
 * `SubmitOtpScreen`, which ask for the code. Only use this in observer components.
 */
export function useTwoFaConfirmedChange<Result>(change: ConfirmedChange<Result>) {
  const { accountStore, biometrics, time, twoFaSettingsState } = useRoot();
  const appNavigation = useAppNavigation();
  const { currentTwoFaProvider, additionalTwoFaProvider } = twoFaSettingsState;
  const attempts = useChangeWithTwoFaState(change);
  const latest = useRef(change);
  latest.current = change;

  const { isObsolete = accountStore.account?.tfa === false, leave = appNavigation.back } = change;
  // Wait while the change is being sent. The server's event about this change may arrive before the answer, and the
  // answer decides what happens next.
  useLeaveScreenWhen(isObsolete && !attempts.isSending, leave);

  const onSubmit = useCallback(
    (code: string) => {
      const proof = { code_2fa: code, utc_2fa: toISODateString(time.now()) };
      return attempts.send(() => latest.current.send(proof));
    },
    [attempts, time],
  );

  const isPromptOpen = useRef(false);
  const onBiometricPress = useCallback(async () => {
    const { current } = latest;
    if (current.isCodeOnly || isPromptOpen.current || attempts.isSending) {
      return;
    }
    isPromptOpen.current = true;
    const confirmation = await biometrics.getBiometricPayloadAndSign(current.method, attempts.begin());
    isPromptOpen.current = false;
    if (confirmation) {
      const proof = {
        biometry_signature: confirmation.biometrySignature,
        payload: confirmation.payload,
        server_signature: confirmation.serverSignature,
      };
      await attempts.send(() => current.send(proof));
    }
  }, [attempts, biometrics]);

  const isByTelegram = [currentTwoFaProvider, additionalTwoFaProvider].includes(TwoFaProviderKind.Telegram);
  const { telegramCode = isByTelegram ? {} : null } = change;
  return {
    getError: attempts.getError,
    resetError: attempts.resetError,
    isSending: attempts.isSending,
    onSubmit,
    onBiometricPress,
    showBiometricButton: useCanPassTwoFaWithBiometrics(change.isCodeOnly ? undefined : onBiometricPress),
    ...useRequestTelegramCode(telegramCode, change.onTelegramFailure),
  };
}
