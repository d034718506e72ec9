export * from "./DeviceIcon";
