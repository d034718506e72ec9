export { CustomEnvironmentBinding } from "./CustomEnvironmentBinding";
