import type { Empty, TwoFaProof } from "api";
import type { Either } from "common";
import { LimitRemovalAction, useRoot } from "core";
import { useChangeWithTwoFa, useTwoFaConfirmedChange } from "../../../parts";

export interface LimitRemoval {
  limitId: string;
  action: LimitRemovalAction;
}

function getMethod(action: LimitRemovalAction) {
  return action === LimitRemovalAction.CancelDelete
    ? "wallets.limits.delete.cancel"
    : "wallets.limits.delete";
}

/**
 * Removes a limit, cancels a new value that doesn't apply yet, or cancels the removal of a limit. Only use this in
 * observer components.
 */
export function useDeleteLimit(onCodeNeeded: (removal: LimitRemoval) => void, onDone: () => void) {
  const { twoFaHelper } = useRoot();
  return useChangeWithTwoFa({
    isCodeNeeded: () => twoFaHelper.isTwoFaRequiredForLimits(),
    send: useSendRemoval(),
    onCodeNeeded,
    onDone,
  });
}

/** Does the same as `useDeleteLimit`, but confirms the change with a one-time code or biometrics. */
export function useDeleteLimitWithOtp(removal: LimitRemoval, onDone: () => void) {
  const send = useSendRemoval();
  return useTwoFaConfirmedChange({
    method: getMethod(removal.action),
    send: (proof) => send(removal, proof),
    onDone,
  });
}

function useSendRemoval() {
  const { tovrinWalletJsonRpcClient: client } = useRoot();
  return ({ limitId, action }: LimitRemoval, proof?: TwoFaProof): Promise<Either<Empty>> =>
    client.call(getMethod(action), { limit_id: limitId, ...proof });
}
