export { ListDocumentsBinding } from "./ListDocumentsBinding";
