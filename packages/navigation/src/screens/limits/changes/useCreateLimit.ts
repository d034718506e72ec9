import type { WalletLimit } from "api";
import { useRoot, type WalletLimitPeriod } from "core";
import { useConfirmedChange, useProtectedChange } from "../../../parts";

export interface NewLimit {
  walletId: string;
  limit: string;
  period: WalletLimitPeriod;
}

const METHOD = "wallets.limits.create";

function toParams({ walletId, limit, period }: NewLimit) {
  return { wallet_id: walletId, limit, limit_period: period };
}

/** Sets a limit, or a new value for one that there is. For observing views. */
export function useCreateLimit(
  onCodeNeeded: (change: NewLimit) => void,
  onDone: (created: WalletLimit) => void,
) {
  const { tovrinWalletJsonRpcClient, twoFaHelper } = useRoot();
  return useProtectedChange({
    method: METHOD,
    isCodeNeeded: () => twoFaHelper.isTwoFaRequiredForLimits(),
    send: (change: NewLimit) => tovrinWalletJsonRpcClient.call(METHOD, toParams(change)),
    onCodeNeeded,
    onDone: ({ wallet_limit }) => onDone(wallet_limit),
  });
}

/** The same with a second factor. */
export function useCreateLimitWithOtp(change: NewLimit, onDone: (created: WalletLimit) => void) {
  const { tovrinWalletJsonRpcClient } = useRoot();
  return useConfirmedChange({
    method: METHOD,
    send: (proof) => tovrinWalletJsonRpcClient.call(METHOD, { ...proof, ...toParams(change) }),
    onDone: ({ wallet_limit }) => onDone(wallet_limit),
  });
}
