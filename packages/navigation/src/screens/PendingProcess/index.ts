export { PendingProcessBinding } from "./PendingProcessBinding";
