export * from "./AppWindowService";
export * from "./DevicePixelRatio";
export * from "./WindowDimensionsService";
