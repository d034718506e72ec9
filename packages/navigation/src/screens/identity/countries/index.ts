export { Countries } from "./Countries";
