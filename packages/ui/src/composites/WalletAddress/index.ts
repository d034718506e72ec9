export * from "./WalletAddress";
