export { useRoot } from "./useRoot";
export { useStrings } from "./useStrings";
