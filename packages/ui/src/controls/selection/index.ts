export { SelectionCryptoTitle } from "./SelectionCryptoTitle";
export { SelectionCryptoTopMessage } from "./SelectionCryptoTopMessage";
