export { LimitStepCard } from "./LimitStepCard";
export { WalletLimitsCard } from "./WalletLimitsCard";
export { WalletsWithoutLimitsCard } from "./WalletsWithoutLimitsCard";
