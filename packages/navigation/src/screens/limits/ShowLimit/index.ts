export { ShowLimitBinding } from "./ShowLimitBinding";
