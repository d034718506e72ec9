export * from "./ConfigExchange";
export { onEachConnection } from "./onEachConnection";
