import type { WalletLimit } from "api";
import BigNumber from "bignumber.js";
import { type TextKey, useStrings, WalletLimitPeriod } from "core";
import { useState } from "react";
import { useWalletLimits } from "../useWalletLimits";
import { mapValidateErrorToString, validateLimitValue } from "../validateLimitValue";
import { type NewLimit, useCreateLimit } from "./useCreateLimit";

interface Options {
  walletId: string;
  onCodeNeeded: (change: NewLimit) => void;
  onDone: (created: WalletLimit) => void;
}

/** What the forms of both layouts need for a value of a wallet's limit. For observing views. */
export function useLimitForm({ walletId, onCodeNeeded, onDone }: Options) {
  const strings = useStrings();
  const wallet = useWalletLimits(walletId);
  const { submit, isSending, getError, resetError } = useCreateLimit(onCodeNeeded, onDone);
  const [refusal, setRefusal] = useState<TextKey>();
  return {
    crypto: wallet.currency,
    /** The first limit of a wallet may be for either period. */
    hasLimits:
      wallet.getNewestValue(WalletLimitPeriod.Daily) !== undefined ||
      wallet.getNewestValue(WalletLimitPeriod.Monthly) !== undefined,
    isSending,
    error: refusal ? strings[refusal] : getError(),
    resetError() {
      setRefusal(undefined);
      resetError();
    },
    onSubmit(value: string, period: WalletLimitPeriod) {
      const refused = mapValidateErrorToString(
        validateLimitValue(
          period,
          value,
          wallet.getNewestValue(WalletLimitPeriod.Monthly),
          wallet.getNewestValue(WalletLimitPeriod.Daily),
        ),
      );
      setRefusal(refused);
      if (!refused) {
        // A point at the end is still there.
        void submit({ walletId, limit: new BigNumber(value).toFixed(), period });
      }
    },
  };
}
