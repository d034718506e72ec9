export { InfoBlock } from "./InfoBlock";
