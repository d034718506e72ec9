import { LimitRemovalAction, useRoot } from "core";
import { useConfirmedChange, useProtectedChange } from "../../../parts";
import { useForgetLimits } from "../useWalletLimits";

export interface LimitRemoval {
  limitId: string;
  action: LimitRemovalAction;
}

function getMethod(action: LimitRemovalAction) {
  return action === LimitRemovalAction.CancelDelete
    ? "wallets.limits.delete.cancel"
    : "wallets.limits.delete";
}

/** Removes a limit or a value to come, or keeps a limit that was to be removed. For observing views. */
export function useDeleteLimit(onCodeNeeded: (removal: LimitRemoval) => void, onDone: () => void) {
  const { tovrinWalletJsonRpcClient, twoFaHelper } = useRoot();
  const forgetLimits = useForgetLimits();
  return useProtectedChange({
    method: "wallets.limits.delete",
    isCodeNeeded: () => twoFaHelper.isTwoFaRequiredForLimits(),
    send: ({ limitId, action }: LimitRemoval) =>
      forgetLimits(tovrinWalletJsonRpcClient.call(getMethod(action), { limit_id: limitId })),
    onCodeNeeded,
    onDone,
    outlastsScreen: true,
  });
}

/** The same with a second factor. */
export function useDeleteLimitWithOtp({ limitId, action }: LimitRemoval, onDone: () => void) {
  const { tovrinWalletJsonRpcClient } = useRoot();
  const forgetLimits = useForgetLimits();
  const method = getMethod(action);
  return useConfirmedChange({
    method,
    send: (proof) => forgetLimits(tovrinWalletJsonRpcClient.call(method, { limit_id: limitId, ...proof })),
    onDone,
    outlastsScreen: true,
  });
}
