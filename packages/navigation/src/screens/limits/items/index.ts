export { LimitsSettingsEmptySearch } from "./LimitsSettingsEmptySearch";
export { LimitsSettingsEmptyListLimitSkeleton, LimitsSettingsEmptyListSkeleton } from "./skeletons";
export { WalletItem } from "./WalletItem";
export { WalletLimitItem } from "./WalletLimitItem";
