export { ShowQrBinding } from "./ShowQrBinding";
