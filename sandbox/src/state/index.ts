export { DEFAULT_NUMBERS, type Numbers } from "./Numbers";
