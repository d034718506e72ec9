export { DialogLayer } from "./DialogLayer";
export { Layers, useIsUnderDialog } from "./Layers";
export { Overlay, OverlayHost } from "./Overlay";
export { swallowClick } from "./swallowClick";
export { useBackPress } from "./useBackPress";
export { useModal } from "./useModal";
