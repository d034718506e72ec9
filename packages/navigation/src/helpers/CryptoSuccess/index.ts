export { CryptoSuccessScreen } from "./CryptoSuccessScreen";
