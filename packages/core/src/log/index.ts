export * from "./bridges";
export * from "./LogExporter";
export { LogFilterImpl } from "./LogFilter";
export { LogProviderService } from "./LogProviderService";
export { type LogContent, type LogRecord, LogService } from "./LogService";
