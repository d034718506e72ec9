export { NetworkRow } from "./NetworkRow";
export { NetworkSelectionScreen } from "./NetworkSelectionScreen";
