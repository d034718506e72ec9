export { IsCovered } from "./IsCovered";
export { Overlay, OverlayHost } from "./Overlay";
export { swallowClick } from "./swallowClick";
export { useBackPress } from "./useBackPress";
export { useModalFocus } from "./useModalFocus";
