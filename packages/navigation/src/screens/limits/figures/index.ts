export { LimitInfo, type LimitInfoActions } from "./LimitInfo";
export { getLimitPeriodEnd } from "./timeLeft";
export { WalletLimitProgressBar } from "./WalletLimitProgressBar";
