export { Launcher } from "./Launcher";
export { LongStart } from "./LongStart";
