export { CreatePinBinding } from "./CreatePinBinding";
