export { ListPersonalDataBinding } from "./ListPersonalDataBinding";
