export { AppWindowService } from "./AppWindowService";
export { DevicePixelRatioImpl } from "./DevicePixelRatio";
export { WindowDimensionsService, WindowDimensionsStatic } from "./WindowDimensionsService";
