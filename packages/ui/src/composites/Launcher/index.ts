export { Launcher } from "./Launcher";
