export { DialogLayer } from "./DialogLayer";
export { keepOut } from "./keepOut";
export { Layers, useIsUnderDialog } from "./Layers";
export { Overlay, OverlayArea } from "./Overlay";
export { swallowClick } from "./swallowClick";
export { useBackPress } from "./useBackPress";
export { useModal } from "./useModal";
