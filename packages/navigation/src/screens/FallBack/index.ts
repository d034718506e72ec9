export { FallBackBinding } from "./FallBackBinding";
