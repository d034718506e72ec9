export { Launcher } from "./Launcher";
export { SlowStart } from "./SlowStart";
