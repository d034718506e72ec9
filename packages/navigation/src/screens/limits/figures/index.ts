export { LimitInfo, type LimitInfoActions } from "./LimitInfo";
export { getPeriodEnd } from "./timeLeft";
export { WalletLimitProgressBar } from "./WalletLimitProgressBar";
