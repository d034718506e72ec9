export { AppWindowService } from "./AppWindowService";
export { DevicePixelRatioImpl } from "./DevicePixelRatio";
export { limitWindowWidth, WindowDimensionsService, WindowDimensionsStatic } from "./WindowDimensionsService";
