export * from "./ConfigExchange";
export { ServerSetting, type ServerSettingRoot } from "./ServerSetting";
