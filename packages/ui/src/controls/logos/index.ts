export { CurrencyCircleLogo } from "./CurrencyCircleLogo";
export { FiatCircleLogo } from "./FiatCircleLogo";
export { FlagIcon } from "./FlagIcon";
export { ErrorWalletLogo, MaintenanceWalletLogo } from "./productLogoWithBadge";
