export { CommonExpiredTokenRecoveryImpl } from "./ExpiredTokenRecoveryImpl";
