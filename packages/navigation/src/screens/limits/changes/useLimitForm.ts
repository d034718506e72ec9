import BigNumber from "bignumber.js";
import { WalletLimitPeriod } from "core";
import { useWalletLimits } from "../useWalletLimits";
import { mapValidateErrorToString, validateLimitValue } from "../validateLimitValue";
import { type CreatedLimit, type NewLimit, useCreateLimit } from "./useCreateLimit";

interface Options {
  walletId: string;
  onCodeNeeded: (change: NewLimit) => void;
  onDone: (created: CreatedLimit) => void;
}

const { Daily, Monthly } = WalletLimitPeriod;

/** The state and actions of the form for a limit, for both layouts. Only use this in observer components. */
export function useLimitForm({ walletId, onCodeNeeded, onDone }: Options) {
  const wallet = useWalletLimits(walletId);
  const { submit, isSending, getError, resetError } = useCreateLimit({
    findFault: ({ period, limit }) =>
      mapValidateErrorToString(
        validateLimitValue(
          period,
          limit,
          wallet.getActiveLimit(Monthly)?.limit,
          wallet.getActiveLimit(Daily)?.limit,
        ),
      ),
    onCodeNeeded,
    onDone,
  });
  return {
    crypto: wallet.currency,
    hasLimits: wallet.hasLimits,
    isSending,
    error: getError(),
    resetError,
    onSubmit: (value: string, period: WalletLimitPeriod) =>
      // Remove the decimal point that `value` may still end with.
      void submit({ walletId, limit: new BigNumber(value).toFixed(), period }),
  };
}
