export { TokenExpiredErrorBinding } from "./TokenExpiredErrorBinding";
