/*
 * Pins down the order in which the root service creates its members and starts them, and checks
 * that stopping leaves nothing running. The expected orders are the two name lists below, which
 * are compared with the keys of a new root and with the services recorded while it starts.
 */
import { expect, it } from "vitest";
import { createTestRoot, splitNameList, trackStartedServices } from "../testing";
import { TestRootService } from "../testing/TestRootService";
import { CommonCoreService } from ".";

/** The members in the order in which they are created. */
const MEMBERS = `
  splashScreenState splashScreenBinding fileSystem logExporter time timeState errorRepository jwt
  jwtHelper json errorParser oAuth2RestClient oAuth2RestClientHelper contentServiceRestClient authQuery
  accountIdStore authState freshAccessTokenState freshMultiFactorTokenState _originalDeviceIdentification
  deviceIdentificationState deviceIdentification accountStore layoutHelperState navigationContainer
  appStateHelper addressUriHelper smallNavigationContainerBinding largeNavigationContainerBinding
  linkingOptionsProvider navigationContainerTheme specialLocation locatorParser location navigation
  appWindow appWindowState windowDimensions windowDimensionsState languageTranslationBridge
  systemLocaleProvider translationProvider localization systemLanguageProvider translation appearance
  crypto otp _wsFactory _wsTunnel connection connectionState _jsonTunnel _ids tovrinWalletJsonRpcServer
  _duplexTunnelLogBridge _retryStrategyFactory retryStrategy retryStrategyState connectionSpawner
  connectionCheck fetchLogBridge webSocketLogBridge log signOutReasonLog logFilter loadingIndicator
  walletsState walletTransactionsRequestHelper walletStore walletsBalanceHistoryStore
  currenciesRateStore currencyStore currenciesRateHistoryStore
  blockchainNetworksVisibilityState blockchainNetworksRepositoryState blockchainNetworksSuspensionState
  blockchainNetworksSuspensionRepository addressParser addressHistoryRepository flashMessage
  criticalErrorState authNavigationHelper userStatusErrorDetector twoFaSettingsState lastTransactionStore
  twoFaHelper tagIdentification activeSessionsStore accountDocumentStore accountDocumentManager
  accountDocumentTypeManager advertHelper adSuspensionRepository adSuspensionState adRepositoryState
  adVisibilityState accountLinkageHandler linkToTelegram onLogoutResetService configExchange
  transactionReportHelper rpcTimeoutErrorVisibility launchApplicationUniqueIdProvider
  analyticsNotificationService appearanceAnalyticsServiceImpl authStackNavigation
  navigationAnalyticsService qrCodeHandler retryStrategyGaveUpAnalyticsService tovrinWalletJsonRpcClient
  tovrinWalletJsonRpcCallRouterSource
`;

/**
 * The services in the order in which `subscribe` starts them, up to `authClient`. This isn't the
 * order of creation: `accountStore`, for example, is created before `navigation` but started after
 * it. `debugLocationDetector` is started here although it isn't one of `MEMBERS`.
 */
const SUBSCRIPTIONS = `
  accountIdStore authState navigation appWindow appWindowState windowDimensions windowDimensionsState
  systemLocaleProvider appearance accountStore appStateHelper fetchLogBridge webSocketLogBridge
  connectionState tagIdentification _jsonTunnel tovrinWalletJsonRpcClient tovrinWalletJsonRpcServer
  _duplexTunnelLogBridge connectionSpawner connectionCheck walletStore currenciesRateStore
  debugLocationDetector criticalErrorState userStatusErrorDetector
  lastTransactionStore adSuspensionState adRepositoryState adVisibilityState onLogoutResetService
  signOutReasonLog blockchainNetworksVisibilityState blockchainNetworksSuspensionState
  blockchainNetworksRepositoryState configExchange appearanceAnalyticsServiceImpl
  navigationAnalyticsService retryStrategyGaveUpAnalyticsService analyticsNotificationService
`;

// If you add, remove or move a service, adapt `MEMBERS`, and also `SUBSCRIPTIONS` if the service
// is started before `authClient`.
it("creates and starts its services in a fixed order, and later stops all of them", async () => {
  const { device, network } = await createTestRoot();
  // Takes just the device and network from the test root and builds a root of its own, so that
  // tracking can begin before `subscribe` is called.
  const root = new TestRootService(new CommonCoreService(), device, network);
  // `Object.keys` lists such names in the order in which the properties were added, which makes
  // the order of creation visible.
  const names = Object.keys(root);
  // Skips the first key and ends with the last base member, so members added after it aren't
  // compared. If that member were renamed, `indexOf` would give -1 and `slice(1, 0)` an empty
  // list, and the test would fail.
  const baseNames = names.slice(1, names.indexOf("tovrinWalletJsonRpcCallRouterSource") + 1);
  expect(baseNames).toEqual(splitNameList(MEMBERS));

  // Has to come before `subscribe`, or the first services would start unrecorded.
  const { started, running } = trackStartedServices(root);
  const stop = root.subscribe();
  // What starts from `authClient` onwards may change its order without failing this test.
  expect(started.slice(0, started.indexOf("authClient"))).toEqual(splitNameList(SUBSCRIPTIONS));
  // Without this check, the last expectation would also hold if the tracking had recorded nothing.
  expect(running.size).toBeGreaterThan(20);
  stop();
  // A service that is started but not stopped again would still be in the set.
  expect(running.size).toBe(0);
});
