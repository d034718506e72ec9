import type { WalletLimit } from "api";
import BigNumber from "bignumber.js";
import { WalletLimitPeriod } from "core";
import { useWalletLimits } from "../useWalletLimits";
import { mapValidateErrorToString, validateLimitValue } from "../validateLimitValue";
import { type NewLimit, useCreateLimit } from "./useCreateLimit";

interface Options {
  walletId: string;
  onCodeNeeded: (change: NewLimit) => void;
  onDone: (created: WalletLimit) => void;
}

const { Daily, Monthly } = WalletLimitPeriod;

/** What the forms of both layouts need for a value of a wallet's limit. For observing views. */
export function useLimitForm({ walletId, onCodeNeeded, onDone }: Options) {
  const wallet = useWalletLimits(walletId);
  const { submit, isSending, getError, resetError } = useCreateLimit({
    async findFault({ period, limit }) {
      if (!wallet.isLoaded) {
        await wallet.refresh();
      }
      return mapValidateErrorToString(
        validateLimitValue(period, limit, wallet.getNewestValue(Monthly), wallet.getNewestValue(Daily)),
      );
    },
    onCodeNeeded,
    onDone,
  });
  return {
    crypto: wallet.currency,
    /** The first limit of a wallet may be for either period. */
    hasLimits: wallet.getNewestValue(Daily) !== undefined || wallet.getNewestValue(Monthly) !== undefined,
    isSending,
    error: getError(),
    resetError,
    onSubmit: (value: string, period: WalletLimitPeriod) =>
      // A point at the end is still there.
      void submit({ walletId, limit: new BigNumber(value).toFixed(), period }),
  };
}
