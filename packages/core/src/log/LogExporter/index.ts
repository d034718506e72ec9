export { LogExporterImpl } from "./LogExporterImpl";
export { type LogExporterActions, useLogExporter } from "./useLogExporter";
