export { ErrorText } from "./ErrorText";
export { SendCryptoModal } from "./SendCryptoModal";
export { SendTwoFaSpinner } from "./SendTwoFaSpinner";
