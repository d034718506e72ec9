export {
  getAnalyticsParams,
  readIncomingLink,
  stateToAnalyticsPath,
  stateToBrowserPath,
  stateToPublicPath,
} from "./incomingLinks";
export { commonToLarge, largeToCommon, translateSwitchRoute } from "./largeLayoutConversion";
export { type NavigatorRoute, type NavigatorState, ROOT, type StackState } from "./navigatorState";
export { pathToState } from "./pathToState";
export { pickAcceptedParams } from "./pickAcceptedParams";
export { getDefaultPreviousScreen, getRouteBehind } from "./previousScreens";
export {
  type CommonNavigationState,
  type PhoneTabName,
  type Route,
  RouteKind,
  type RouteKindOf,
  type RouteMeta,
  type RouteParams,
  routesWithBlockchainNetworksWarning,
  routesWithoutAds,
  type ScreenName,
  type ScreenNameOf,
  type ScreenParams,
} from "./Route";
export {
  AddressRedirectError,
  isTokenTransferLink,
  parseRedirectToSendRouteParamsFromUri,
  type RedirectToSendParams,
} from "./redirectToSend";
export { TransactionFilterKind } from "./routes/historyRoutes";
export { LimitRemovalAction, WalletLimitPeriod } from "./routes/limitRoutes";
export { DepositType } from "./routes/receiveRoutes";
export { kindToNameMap, nameToKindMap } from "./screenNames";
export { commonToSmall, smallToCommon } from "./smallLayoutConversion";
export { pushToChainIfPossible, stateToPath } from "./stateToPath";
export {
  type FocusedParams,
  getWideCardOfScreen,
  ProfileCard,
  SecuritySettingsCard,
  type WideCard,
  type WideCardName,
  wideCards,
} from "./wideCards";
export {
  isLimits,
  isMainHeader,
  isModal,
  isPartOfPreviousPage,
  isProfileBaseCurrency,
  isProfileCard,
  isProfileDetails,
  isProfileVerification,
  isSecuritySettingsCard,
  isSecuritySettingsPin,
  isSecuritySettingsSessions,
  isSecuritySettingsTwoFa,
  isSettingsHeader,
} from "./wideLayoutRoles";
