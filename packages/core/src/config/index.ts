export * from "./ConfigExchange";
export { ServerData, type ServerDataRoot } from "./ServerData";
