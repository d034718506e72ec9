export * from "./platform";
export * from "./useBoolean";
export * from "./useDateFormatting";
export * from "./useSize";
export * from "./useTemplates";
