export { DeviceIcon } from "./DeviceIcon";
