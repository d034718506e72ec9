export { BlockchainNetworksModalStack } from "./BlockchainNetworksModalStack";
