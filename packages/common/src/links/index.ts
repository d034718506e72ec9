export {
  AddressKind,
  AddressParserImpl,
  getCurrencyCode,
  getCurrencyCodeByAddressKind,
  type ParsedAddress,
} from "./AddressParser";
export { AuthStackNavigationImpl } from "./AuthStackNavigation";
export {
  CRYPTO_CODE_TO_PROTOCOL_MAP,
  CRYPTO_PROTOCOL_TO_CODE_MAP,
  type CryptoProtocol,
  KNOWN_CRYPTO_PROTOCOLS,
  NETWORKS_OF_PROTOCOLS,
  parseCryptoUri,
} from "./cryptoUri";
export { DebugLocationDetectorService } from "./DebugLocationDetector";
export { InstallReferrerIdentificationService, parseInstallReferrer } from "./InstallReferrerIdentification";
export {
  BackgroundLocationImpl,
  ForegroundLocationImpl,
  MobilePrefixProviderImpl,
  SpecialLocationImpl,
} from "./Location";
export {
  CRYPTO,
  EXTERNAL,
  getInternalPath,
  INTERNAL,
  type Locator,
  LocatorParserImpl,
  LocatorStringifierImpl,
  WRAPPED,
} from "./Locator";
export { NavigationContainerStateImpl } from "./NavigationContainerState";
export {
  LazyPathImpl,
  type Path,
  PathImpl,
  type PathParams,
  popPathFromChain,
  pushPathToChain,
} from "./Path";
export {
  APP_STORE_LINK,
  CHROME_EXTENSION_ID,
  DEVELOPMENT_TELEGRAM_PREFIX,
  DEVELOPMENT_WEB_PREFIX,
  FIREBASE_DYNAMIC_LINKS_PREFIX,
  GOOGLE_PLAY_LINK,
  LINK_TOVRIN_WALLET_PREFIX,
  LOCAL_WEB_PREFIX,
  MOBILE_PREFIX,
  PREFIXES,
  PRODUCTION_TELEGRAM_PREFIX,
  PRODUCTION_WEB_PREFIX,
  splitByPrefix,
} from "./prefixes";
export { addPrefixForAddress, getDefaultAddressInfoForWallet, shortenWalletAddress } from "./walletAddresses";
