export * from "./WalletList";
