export { LimitStepCard } from "./LimitStepCard";
export type { LimitSteps } from "./LimitSteps";
export { WalletLimitsCard } from "./WalletLimitsCard";
export { WalletsWithoutLimitsCard } from "./WalletsWithoutLimitsCard";
