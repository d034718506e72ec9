export {
  LG_BREAKPOINT,
  MD_BREAKPOINT,
  SM_BREAKPOINT,
  XL_BREAKPOINT,
  XS_BREAKPOINT,
} from "common";
export { colored, darkPalette, lightPalette, type PaletteToken, sized } from "common/views";
export {
  CONTAINER_XL_HORIZONTAL_OFFSET,
  Container,
  useResponsiveContainerWidth,
  XL_CONTAINER_WIDTH,
} from "./Container";
export { IsCoveredContext } from "./IsCoveredContext";
export { FADE_IN, LOADER_DELAY, TRANSITION } from "./motion";
export {
  type Breakpoint,
  EXTRA_BOTTOM_OFFSET,
  FADE_DURATION,
  scaleHeightWithFont,
  translateBreakpointToPixels,
  translatePixelsToBreakpoint,
  useBreakpoint,
  useIsDimensions,
} from "./responsive";
