export { NoCommissionNotice } from "./NoCommissionNotice";
export { SendCryptoModal } from "./SendCryptoModal";
export { SendTwoFaSpinner } from "./SendTwoFaSpinner";
