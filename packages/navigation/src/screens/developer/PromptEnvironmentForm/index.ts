export { EnvironmentFormScreen } from "./EnvironmentFormScreen";
