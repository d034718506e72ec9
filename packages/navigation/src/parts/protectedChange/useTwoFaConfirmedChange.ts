import { type JsonRpcMethod, type TwoFaProof, TwoFaProviderKind } from "api";
import { type Either, toISODateString } from "common";
import { useRoot } from "core";
import { useCallback, useRef } from "react";
import { useAppNavigation, useLeaveWhen } from "../../appNavigation";
import type { IsStillWanted, Outcome } from "./AttemptsState";
import { useAttempts } from "./useAttempts";
import { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
import { type TelegramCodeRequest, useTelegramCode } from "./useTelegramCode";

type CodeProof = Extract<TwoFaProof, { code_2fa: string }>;

type ConfirmedChange<Result> = Outcome<Result> & {
  /** What the user signs when he confirms with his finger or face. */
  method: JsonRpcMethod;
  /** How codes come by Telegram, where it is not as for all that is protected. `null`: not at all. */
  telegramCode?: TelegramCodeRequest | null;
  onTelegramFailure?(): void;
  /** There is nothing left to confirm. Unless given: two-factor authentication is off. */
  isOver?: boolean;
  /** Where the user goes then: back, unless given. After a lost answer the change itself may be the reason. */
  onOver?(isUnanswered: boolean): void;
} & (
    | { isCodeOnly?: false; send(proof: TwoFaProof, isStillWanted: IsStillWanted): Promise<Either<Result>> }
    /** Neither finger nor face will do. */
    | { isCodeOnly: true; send(proof: CodeProof, isStillWanted: IsStillWanted): Promise<Either<Result>> }
  );

/**
 * Sends a change with its second factor. Gives the screen that asks for the code (`TwoFaCardSetCode`, `SubmitOtpScreen`)
 * all that it needs. For observing views.
 */
export function useTwoFaConfirmedChange<Result>(change: ConfirmedChange<Result>) {
  const { accountStore, biometrics, time, twoFaSettingsState } = useRoot();
  const way = useAppNavigation();
  const { currentTwoFaProvider, additionalTwoFaProvider } = twoFaSettingsState;
  const attempts = useAttempts(`code for ${change.method}`, change);
  const latest = useRef(change);
  latest.current = change;

  const { isOver = accountStore.account?.tfa === false, onOver = way.back } = change;
  // The news of the step's own change may come before the answer, which sees to what follows.
  useLeaveWhen(isOver && !attempts.isSending, () => onOver(attempts.isUnanswered));

  const onSubmit = useCallback(
    (code: string) => {
      const proof = { code_2fa: code, utc_2fa: toISODateString(time.now()) };
      // A wrong code may have been corrected before its answer came.
      return attempts.send((isStillWanted) => latest.current.send(proof, isStillWanted), { waits: true });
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
      await attempts.send((isStillWanted) => current.send(proof, isStillWanted));
    }
  }, [attempts, biometrics]);

  const isByTelegram = [currentTwoFaProvider, additionalTwoFaProvider].includes(TwoFaProviderKind.Telegram);
  const { telegramCode = isByTelegram ? ANY_CODE : null } = change;
  return {
    getError: attempts.getError,
    resetError: attempts.resetError,
    isSending: attempts.isSending,
    isUnanswered: attempts.isUnanswered,
    onSubmit,
    onBiometricPress,
    showBiometricButton: useCanPassTwoFaWithBiometrics(
      change.isCodeOnly ? undefined : onBiometricPress,
      attempts,
    ),
    ...useTelegramCode(telegramCode, change.onTelegramFailure),
  };
}

const ANY_CODE: TelegramCodeRequest = [null, { forceChannel: false }];
