export { PreCloseMessageBinding } from "./PreCloseMessageBinding";
