export * from "./WalletActionItem";
export * from "./WalletActionKind";
export * from "./WalletActionList";
export * from "./WalletHeader";
