export { ListWalletOptions } from "./ListWalletOptions";
export { WalletListHeader } from "./WalletListHeader";
