export * from "./CurrencyCircleLogo";
export * from "./FiatCircleLogo";
export * from "./FlagIcon";
export * from "./WalletLogos";
