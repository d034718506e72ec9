export { useGetTransactionStatusText } from "./transactionStatus";
export { WalletsSlider } from "./WalletsSlider";
