export { Heading } from "./Heading";
export {
  InitialFocusContext,
  type InitialFocusRef,
  useFocusOnArrival,
  useInitialFocus,
} from "./initialFocus";
