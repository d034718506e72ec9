export * from "./bridges";
export * from "./LogExporter";
export * from "./LogFilter";
export * from "./LogProviderService";
export * from "./LogService";
