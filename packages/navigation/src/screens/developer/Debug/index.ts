export { DebugBinding } from "./DebugBinding";
