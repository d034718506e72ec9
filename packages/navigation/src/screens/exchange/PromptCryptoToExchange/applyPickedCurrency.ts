import type { RouteParams } from "core";

type PickerParams = RouteParams<"PROMPT_CRYPTO_TO_EXCHANGE_ROUTE">;
type FormParams = Record<keyof RouteParams<"PROMPT_EXCHANGE_RECEIPT_ROUTE">, unknown> &
  RouteParams<"PROMPT_EXCHANGE_RECEIPT_ROUTE">;

/**
 * Returns the parameters of the exchange form after the user has selected a currency. If the selected wallet was
 * already on the other side, swaps the two sides, and the amount moves with its currency. The result contains every
 * parameter, even if its value is `undefined`, because the form would keep the old value of a parameter that is left
 * out.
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
