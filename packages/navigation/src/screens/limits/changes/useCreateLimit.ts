import type { JsonRpcResult } from "api";
import { error, UNKNOWN_ERROR } from "common";
import { type TextKey, useRoot, type WalletLimitPeriod } from "core";
import { useChangeWithTwoFa, useTwoFaConfirmedChange } from "../../../parts";

export interface NewLimit {
  walletId: string;
  limit: string;
  period: WalletLimitPeriod;
}

const METHOD = "wallets.limits.create";

export type CreatedLimit = JsonRpcResult<typeof METHOD>["wallet_limit"];

function toParams({ walletId, limit, period }: NewLimit) {
  return { wallet_id: walletId, limit, limit_period: period };
}

interface LimitChange {
  /** Checks a new limit before it is sent. Returns an error text if the wallet's other limit doesn't allow it. */
  findFault(change: NewLimit): TextKey | undefined;
  onCodeNeeded(change: NewLimit): void;
  onDone(created: CreatedLimit): void;
}

/** Sets a limit, or changes the value of an existing one. Only use this in observer components. */
export function useCreateLimit({ findFault, onCodeNeeded, onDone }: LimitChange) {
  const { tovrinWalletJsonRpcClient, translation, twoFaHelper } = useRoot();
  return useChangeWithTwoFa({
    async isCodeNeeded(change) {
      const fault = findFault(change);
      return fault
        ? error({ kind: UNKNOWN_ERROR, description: translation.strings[fault] })
        : twoFaHelper.isTwoFaRequiredForLimits();
    },
    send: (change: NewLimit) => tovrinWalletJsonRpcClient.call(METHOD, toParams(change)),
    onCodeNeeded,
    onDone: ({ wallet_limit }) => onDone(wallet_limit),
  });
}

/** Does the same as `useCreateLimit`, but confirms the change with a one-time code or biometrics. */
export function useCreateLimitWithOtp(change: NewLimit, onDone: (created: CreatedLimit) => void) {
  const { tovrinWalletJsonRpcClient } = useRoot();
  return useTwoFaConfirmedChange({
    method: METHOD,
    send: (proof) => tovrinWalletJsonRpcClient.call(METHOD, { ...proof, ...toParams(change) }),
    onDone: ({ wallet_limit }) => onDone(wallet_limit),
  });
}
