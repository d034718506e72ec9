import type { Empty, TwoFaProof } from "api";
import { CANCELLATION_ERROR, type Either, error, success, UNKNOWN_ERROR } from "common";
import { LimitRemovalAction, useRoot, WalletLimitStatus } from "core";
import { type IsStillWanted, useChangeWithTwoFa, useTwoFaConfirmedChange } from "../../../parts";
import { useInvalidateLimits } from "../useWalletLimits";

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
    method: "wallets.limits.delete",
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
    send: (proof, isStillWanted) => send(removal, isStillWanted, proof),
    onDone,
  });
}

function useSendRemoval() {
  const { tovrinWalletJsonRpcClient: client, translation } = useRoot();
  const forgetLimits = useInvalidateLimits();
  return async (
    { limitId, action }: LimitRemoval,
    isStillWanted: IsStillWanted,
    proof?: TwoFaProof,
  ): Promise<Either<Empty>> => {
    if (action === LimitRemovalAction.DeleteWaitingForActivationLimit) {
      // Check that the new value hasn't taken effect yet. Once it has, its ID belongs to the active limit, and
      // cancelling would remove that limit altogether.
      const answer = await client.call("wallets.limits", {});
      if (!answer.success) {
        return error({ ...answer.left, unansweredCall: "not sent" });
      }
      if (!isStillWanted()) {
        return error({ kind: CANCELLATION_ERROR });
      }
      const status = answer.right.limits.find(({ id }) => id === limitId)?.status;
      if (status === WalletLimitStatus.Active) {
        return error({
          kind: UNKNOWN_ERROR,
          description: translation.strings["errors.limitAlreadyApplies"],
        });
      }
      if (status !== WalletLimitStatus.WaitingForActivation) {
        // The new value has already been cancelled or replaced.
        return forgetLimits(success({}));
      }
    }
    return forgetLimits(client.call(getMethod(action), { limit_id: limitId, ...proof }));
  };
}
