/*
 * Joins two ways to prove who confirms, a typed code or a biometric signature, into one path: get
 * the proof, send the change with it, then report the result or show the error. Both ways share
 * one running flag, so they also exclude each other. When the screen loads, the biometric question
 * and the Telegram code may start by themselves, but not if a link opened the screen.
 */
import { type JsonRpcMethod, type TwoFaProof, TwoFaProviderKind } from "api";
import { type Either, toISODateString } from "common";
import { useRoot, useSendTelegramOtp } from "core";
import { useCallback, useRef } from "react";
import { useBaseErrorDescription } from "ui";
import { useLoadWhenReady } from "../useLoadWhenReady";
import { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
import { useIsOpenedByLink } from "./useIsOpenedByLink";

interface ConfirmedChange<Result> {
  /** What the user signs when he confirms with his finger or face. */
  method: JsonRpcMethod;
  send(proof: TwoFaProof): Promise<Either<Result>>;
  onDone(result: Result): void;
}

/**
 * Sends a change with its second factor. Gives the screen that asks for the code all that it needs; its owner has to
 * observe. While one attempt runs, another does nothing.
 */
export function useConfirmedChange<Result>(change: ConfirmedChange<Result>) {
  const { biometrics, time } = useRoot();
  const [getError, setError, resetError] = useBaseErrorDescription();
  // Lets the callbacks below keep their identity while the caller passes a new object on each
  // render. `onBiometricPress` is a dependency of a load, so a new one would start that load over
  // and could ask for the finger again.
  const latest = useRef(change);
  latest.current = change;
  // A ref, not state: it changes at once, so a second press before the next render is already
  // turned away.
  const isRunning = useRef(false);

  const confirm = useCallback(
    async (prove: () => Promise<TwoFaProof | undefined>) => {
      if (isRunning.current) {
        return;
      }
      isRunning.current = true;
      const proof = await prove();
      // Without a proof nothing is sent, and neither `onDone` nor an error follows.
      const sent = proof && (await latest.current.send(proof));
      isRunning.current = false;
      if (sent?.success) {
        latest.current.onDone(sent.right);
      } else if (sent) {
        setError(sent.left);
      }
    },
    [setError],
  );
  const onSubmit = useCallback(
    (code: string) => confirm(async () => ({ code_2fa: code, utc_2fa: toISODateString(time.now()) })),
    [confirm, time],
  );
  const onBiometricPress = useCallback(
    () =>
      confirm(async () => {
        const confirmation = await biometrics.getBiometricPayloadAndSign(latest.current.method);
        return (
          confirmation && {
            biometry_signature: confirmation.biometrySignature,
            payload: confirmation.payload,
            server_signature: confirmation.serverSignature,
          }
        );
      }),
    [confirm, biometrics],
  );

  return {
    getError,
    resetError,
    onSubmit,
    onBiometricPress,
    showBiometricButton: useCanPassTwoFaWithBiometrics(onBiometricPress),
    ...useTelegramCode(),
  };
}

/** Has a code sent when the screen opens, and offers another one. */
function useTelegramCode() {
  const { currentTwoFaProvider, additionalTwoFaProvider } = useRoot().twoFaSettingsState;
  const { interval, resetInterval, sendOtp } = useSendTelegramOtp();
  // Starts as true after a link, which rules out the automatic code; the user can still request
  // one through `onTwoFaResendCode`.
  const isAsked = useRef(useIsOpenedByLink());
  const isByTelegram = [currentTwoFaProvider, additionalTwoFaProvider].includes(TwoFaProviderKind.Telegram);
  const sendCode = useCallback(() => void sendOtp(null, { forceChannel: false }), [sendOtp]);
  useLoadWhenReady(
    useCallback(() => {
      if (isByTelegram && !isAsked.current) {
        // Loads repeat after each reconnection. Setting this before sending keeps them from
        // requesting another code.
        isAsked.current = true;
        sendCode();
      }
    }, [isByTelegram, sendCode]),
  );
  return {
    onTwoFaResendCode: isByTelegram ? sendCode : undefined,
    resendCodeInterval: interval,
    resetInterval,
  };
}
