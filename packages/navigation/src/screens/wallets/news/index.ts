export { useFetchWalletNews, type WalletNewsItem } from "./useFetchWalletNews";
export { useFetchWalletTips, type WalletTip } from "./useFetchWalletTips";
