export { Switch, type SwitchProps, SwitchVariant } from "./Switch";
