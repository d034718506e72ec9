import type { CryptoCurrency, Wallet, WalletLimit } from "api";
import {
  type CurrencyDescription,
  toCurrencyDescriptionFromCrypto,
  WalletLimitPeriod,
  WalletLimitStatus,
} from "core";

/** A wallet that has limits. */
export interface WalletLimitsItemData {
  walletId: string;
  currency: CurrencyDescription;
  dailyLimit?: WalletLimit;
  monthlyLimit?: WalletLimit;
  /** A limit that doesn't apply yet. */
  pendingLimit?: WalletLimit;
  /** Whether an active limit will be replaced or removed. */
  hasChanged: boolean;
}

/** A wallet without limits. */
export interface WalletItemData {
  walletId: string;
  currency: CryptoCurrency;
}

/** Describes a currency for showing limits. It has at least one decimal, because half a coin is a valid limit. */
export function toLimitCurrency(currency: CryptoCurrency): CurrencyDescription {
  const description = toCurrencyDescriptionFromCrypto(currency);
  return { ...description, fractionDigits: description.fractionDigits || 1 };
}

export function findLimit(
  limits: readonly WalletLimit[] | undefined,
  period: WalletLimitPeriod,
  status: WalletLimitStatus,
): WalletLimit | undefined {
  return limits?.find((limit) => limit.period === period && limit.status === status);
}

/**
 * Returns the wallets in the order of `currencies`, which is sorted by popularity. Skips wallets whose currency isn't
 * listed there.
 */
export function toWalletLimitsItems(
  wallets: readonly Wallet[],
  currencies: readonly CryptoCurrency[],
): WalletItemData[] {
  return currencies.flatMap((currency) =>
    wallets
      .filter((wallet) => wallet.currency === currency.code)
      .map(({ id }) => ({ walletId: id, currency })),
  );
}

export function toWalletLimitsItemDataList(
  limits: readonly WalletLimit[],
  wallets: readonly Wallet[],
  currencies: readonly CryptoCurrency[],
): WalletLimitsItemData[] {
  return toWalletLimitsItems(wallets, currencies).flatMap(({ walletId, currency }) => {
    const own = limits.filter(({ wallet_id }) => wallet_id === walletId);
    if (own.length === 0) {
      return [];
    }
    const dailyLimit = findLimit(own, WalletLimitPeriod.Daily, WalletLimitStatus.Active);
    const monthlyLimit = findLimit(own, WalletLimitPeriod.Monthly, WalletLimitStatus.Active);
    return {
      walletId,
      currency: toLimitCurrency(currency),
      dailyLimit,
      monthlyLimit,
      pendingLimit: own.find(({ status }) => status === WalletLimitStatus.WaitingForActivation),
      hasChanged: [dailyLimit, monthlyLimit].some((limit) =>
        Boolean(limit?.deactivated_at || limit?.deleted_at),
      ),
    };
  });
}

/** Returns the limit to show first, or `undefined` if the wallet has no active one. */
export function getDefaultForSelectionActiveLimit({
  dailyLimit,
  monthlyLimit,
}: WalletLimitsItemData): WalletLimit | undefined {
  return dailyLimit ?? monthlyLimit;
}
