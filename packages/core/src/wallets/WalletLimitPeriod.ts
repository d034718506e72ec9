/**
 * The period strings of a limit, and the type derived from them.
 */
export const WalletLimitPeriod = {
  Daily: "daily",
  Monthly: "monthly",
} as const;
export type WalletLimitPeriod = (typeof WalletLimitPeriod)[keyof typeof WalletLimitPeriod];
