export { LimitStepCard } from "./LimitStepCard";
export { LimitLists } from "./limitLists";
export { WalletLimitsCard } from "./WalletLimitsCard";
export { WalletsWithoutLimitsCard } from "./WalletsWithoutLimitsCard";
