export { ChoiceSkeleton } from "./ChoiceSkeleton";
export { NetworkRow } from "./NetworkRow";
export { NetworkSelectionScreen } from "./NetworkSelectionScreen";
export { useNetworks } from "./useNetworks";
