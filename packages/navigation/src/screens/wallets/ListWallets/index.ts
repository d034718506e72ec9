export { ListWalletsBinding } from "./ListWalletsBinding";
