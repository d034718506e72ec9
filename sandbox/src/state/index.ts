export { DEFAULT_NUMBERS, type Numbers } from "./Numbers";
export { Random, seedOf } from "./Random";
export * from "./State";
export { StateFile } from "./StateFile";
