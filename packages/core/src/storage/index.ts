export { browserStorage, DeviceKeyValueStore } from "./DeviceKeyValueStore";
export { JsonKeyValueStoreImpl } from "./JsonKeyValueStoreImpl";
