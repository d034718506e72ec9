export { CommonErrorBinding } from "./CommonErrorBinding";
