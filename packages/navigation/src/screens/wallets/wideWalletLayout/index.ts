export { WideWalletLayout } from "./WideWalletLayout";
