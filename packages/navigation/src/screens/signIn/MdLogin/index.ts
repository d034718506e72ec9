export { WebLoginBinding } from "./WebLoginBinding";
