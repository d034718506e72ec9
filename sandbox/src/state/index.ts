export { DEFAULT_NUMERIC_SETTINGS, type NumericSettings, readNumericSettings } from "./NumericSettings";
export { Random, seedOf } from "./Random";
export * from "./State";
export { StateFile } from "./StateFile";
