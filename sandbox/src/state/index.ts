export { DEFAULT_NUMBERS, type Numbers, numbersFromEnvironment } from "./Numbers";
export { Random, seedOf } from "./Random";
export * from "./State";
export { StateFile } from "./StateFile";
