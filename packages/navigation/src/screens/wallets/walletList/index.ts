export { useContentStyles, WalletList } from "./WalletList";
