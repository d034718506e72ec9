export { ListLimitsBinding } from "./ListLimitsBinding";
