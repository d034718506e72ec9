import type { RouteParams } from "core";

type PickerParams = RouteParams<"PROMPT_CRYPTO_TO_EXCHANGE_ROUTE">;
type FormParams = Record<keyof RouteParams<"PROMPT_EXCHANGE_RECEIPT_ROUTE">, unknown> &
  RouteParams<"PROMPT_EXCHANGE_RECEIPT_ROUTE">;

/**
 * The form after a pick. What already stands on the other side trades places, and the amount moves along with it. Every
 * parameter is there, also without a value: the form keeps those that it isn't told.
 */
export function applyPickedCurrency(
  { isSourceRequested, walletIdFrom, walletIdTo, currencyTo, value, isTargetValue }: PickerParams,
  currency: string,
  walletId: string | undefined,
): FormParams {
  const other = isSourceRequested ? walletIdTo : walletIdFrom;
  if (walletId !== undefined && walletIdTo !== undefined && walletId === other) {
    return {
      walletIdFrom: walletIdTo,
      walletIdTo: walletIdFrom,
      currencyTo: undefined,
      value,
      isTargetValue: !isTargetValue,
    };
  }
  return isSourceRequested
    ? { walletIdFrom: walletId ?? walletIdFrom, walletIdTo, currencyTo, value, isTargetValue }
    : {
        walletIdFrom,
        walletIdTo: walletId,
        currencyTo: walletId === undefined ? currency : undefined,
        value,
        isTargetValue,
      };
}
