import type { RouteParams } from "core";

type PickerParams = RouteParams<"PROMPT_CRYPTO_TO_EXCHANGE_ROUTE">;
type FormParams = Record<keyof RouteParams<"PROMPT_EXCHANGE_RECEIPT_ROUTE">, unknown> &
  RouteParams<"PROMPT_EXCHANGE_RECEIPT_ROUTE">;

/**
 * Returns the parameters of the exchange form after the user has selected a currency. If its wallet was already on the
 * other side, the two sides are swapped, together with the amount. Parameters without a value are set to `undefined`.
 * If they were left out, the form would keep their old values.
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
