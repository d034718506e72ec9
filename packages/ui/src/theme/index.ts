export {
  LG_BREAKPOINT,
  MD_BREAKPOINT,
  SM_BREAKPOINT,
  XL_BREAKPOINT,
  XS_BREAKPOINT,
} from "common";
export { colored, darkPalette, lightPalette, type PaletteToken, sized } from "common/views";
export * from "./Container";
export * from "./motion";
export * from "./responsive";
