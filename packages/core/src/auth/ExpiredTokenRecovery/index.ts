export * from "./ExpiredTokenRecoveryImpl";
