export * from "./ConfigExchangeService";
