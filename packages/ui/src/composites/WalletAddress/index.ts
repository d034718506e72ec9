export {
  ActionButton,
  ActionButtons,
  Divider,
  WalletAddressAction,
  WalletAddressActions,
  WalletAddressContainer,
  WalletAddressLabel,
  WalletAddressLabelPress,
  WalletAddressValue,
  WalletAddressValueContainer,
} from "./WalletAddress";
