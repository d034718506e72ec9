export { LargeListWalletsBinding } from "./LargeListWalletsBinding";
