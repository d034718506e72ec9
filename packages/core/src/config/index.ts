export * from "./ConfigExchange";
export * from "./onEachConnection";
