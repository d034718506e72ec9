export {
  ActionButton,
  Divider,
  WalletAddressAction,
  WalletAddressActions,
  WalletAddressContainer,
  WalletAddressLabel,
  WalletAddressLabelPress,
  WalletAddressValue,
  WalletAddressValueContainer,
} from "./WalletAddress";
