export { InfoBlock } from "./InfoBlock";
export { WarningBlock } from "./WarningBlock";
