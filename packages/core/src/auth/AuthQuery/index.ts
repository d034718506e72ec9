export { AuthQueryImpl, CREDENTIALS_KEY } from "./AuthQueryImpl";
