export { DEFAULT_NUMERIC_SETTINGS, type NumericSettings, readNumericSettings } from "./NumericSettings";
export { hashText, Random } from "./Random";
export * from "./State";
export { StateFile } from "./StateFile";
