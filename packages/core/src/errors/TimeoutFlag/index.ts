export { TimeoutFlag } from "./TimeoutFlag";
