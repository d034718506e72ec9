export {
  APP_WINDOW_ACTIVE,
  APP_WINDOW_BACKGROUND,
  APP_WINDOW_BLUR,
  APP_WINDOW_FOCUS,
  APP_WINDOW_INACTIVE,
  type AppWindowEvents,
  AppWindowStateService,
  type AppWindowStatus,
} from "./AppWindowState";
export {
  DeviceScreenStateImpl,
  LayoutHelperStateImpl,
  LG_BREAKPOINT,
  MD_BREAKPOINT,
  type Size,
  SM_BREAKPOINT,
  type WindowDimensions,
  WindowDimensionsStateService,
  XL_BREAKPOINT,
  XS_BREAKPOINT,
} from "./WindowDimensionsState";
