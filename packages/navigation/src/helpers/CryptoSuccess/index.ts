export { CryptoSuccessScreen } from "./CryptoSuccessScreen";
export { getPhoneResultWays, getWideResultWays } from "./resultWays";
