export { NetworkRow } from "./NetworkRow";
export { NetworkSelectionScreen } from "./NetworkSelectionScreen";
export { OptionListSkeleton } from "./OptionListSkeleton";
export { useWalletNetworks } from "./useWalletNetworks";
