export { flow, inEachLook } from "./flow";
