export { DialogLayer } from "./DialogLayer";
export { Layers, useIsUnderDialog } from "./Layers";
export { Overlay, OverlayHost } from "./Overlay";
export { suppressClickAfterDrag } from "./suppressClickAfterDrag";
export { useBackPress } from "./useBackPress";
export { useModalBehavior } from "./useModalBehavior";
