export { WalletActionItem } from "./WalletActionItem";
export { WalletActionKind } from "./WalletActionKind";
export { WalletActionList } from "./WalletActionList";
export { WalletHeader } from "./WalletHeader";
