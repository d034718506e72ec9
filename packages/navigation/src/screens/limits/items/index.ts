export { LimitsSettingsEmptySearch } from "./LimitsSettingsEmptySearch";
export { LimitsSettingsEmptyListLimitSkeleton, LimitsSettingsEmptyListSkeleton } from "./limitListSkeletons";
export { WalletItem } from "./WalletItem";
export { WalletLimitItem } from "./WalletLimitItem";
