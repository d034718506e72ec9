export { ListWalletFilterOptionsBinding } from "./ListWalletFilterOptionsBinding";
