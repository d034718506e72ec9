export * from "./LogExporterImpl";
export * from "./useLogExporter";
