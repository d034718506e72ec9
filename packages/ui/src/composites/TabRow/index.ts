export { TabRow } from "./TabRow";
