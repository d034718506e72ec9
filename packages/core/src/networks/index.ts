export { BlockchainNetworksRepositoryStateService } from "./BlockchainNetworksRepositoryState";
export {
  BlockchainNetworksSuspensionQueryImpl,
  type ClosedWarnings,
} from "./BlockchainNetworksSuspensionQuery";
export { BlockchainNetworksSuspensionRepositoryImpl } from "./BlockchainNetworksSuspensionRepository";
