export { LimitInfo, type LimitInfoActions } from "./LimitInfo";
export { getPeriodEnd } from "./limitTimes";
export { WalletLimitProgressBar } from "./WalletLimitProgressBar";
