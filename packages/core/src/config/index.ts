export { BaseServerData, type ServerDataRoot } from "./BaseServerData";
export * from "./ConfigExchange";
