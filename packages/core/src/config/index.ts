export * from "./ConfigExchange";
