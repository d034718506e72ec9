export * from "./BlockchainNetworksRepositoryState";
export * from "./BlockchainNetworksSuspensionQuery";
export * from "./BlockchainNetworksSuspensionRepository";
export * from "./routesWithBlockchainNetworksWarning";
