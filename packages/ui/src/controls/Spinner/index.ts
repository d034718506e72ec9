export { Spinner, SpinnerKind, SpinnerVariant } from "./Spinner";
