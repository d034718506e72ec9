export { LargeListWalletsBinding } from "./LargeListWalletsBinding";
export { ListWalletsBinding } from "./ListWalletsBinding";
