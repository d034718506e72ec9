export { DEFAULT_NUMERIC_SETTINGS, type NumericSettings, readNumericSettings } from "./NumericSettings";
export { hashText, SeededRandom } from "./SeededRandom";
export * from "./State";
export { StateFile } from "./StateFile";
