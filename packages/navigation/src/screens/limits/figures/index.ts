export { LimitInfo, type LimitInfoActions } from "./LimitInfo";
export { WalletLimitProgressBar } from "./WalletLimitProgressBar";
