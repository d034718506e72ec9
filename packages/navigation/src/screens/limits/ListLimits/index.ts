export { LargeListLimitsBinding } from "./LargeListLimitsBinding";
export { ListLimitsBinding } from "./ListLimitsBinding";
