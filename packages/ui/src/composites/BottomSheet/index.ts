export { BottomSheet } from "./BottomSheet";
export type { BottomSheetHandle } from "./useSheetStatus";
