/*
 * Builds the objects that the app shares and connects them through one root. Most members receive
 * the root itself as a constructor argument, and so reach each other by property name. Those that
 * need a protected member, such as the tunnels, get it as a separate argument. The core is in
 * place before the first member is created, and the platform's members only after the last one
 * here. Creating the root and starting it are two steps: the constructor builds the members, and
 * `subscribe()` starts the services and returns one disposer that covers what it started.
 */
import {
  AccountDocumentTypeManagerImpl,
  AccountLinkageHandlerImpl,
  AddressParserImpl,
  AdSuspensionStateService,
  AdVisibilityStateService,
  AppWindowStateService,
  AuthStackNavigationImpl,
  AuthStateService,
  BlockchainNetworksSuspensionStateService,
  BlockchainNetworksVisibilityStateService,
  batchDisposers,
  CachingJwtImpl,
  ConnectionStateService,
  ContentServiceRestClientImpl,
  CryptoImpl,
  CurrenciesRateHistoryStoreImpl,
  CurrenciesRateStoreService,
  CurrencyStoreImpl,
  type DebugLocationDetectorService,
  DeviceIdentificationImpl,
  DeviceIdentificationStateImpl,
  type DeviceScreenStateImpl,
  type Disposer,
  ErrorParserImpl,
  ErrorRepositoryImpl,
  FlashMessageImpl,
  ForegroundLocationImpl,
  type Http,
  increment,
  JsonImpl,
  JwtImpl,
  LastTransactionStoreService,
  LauidProviderImpl,
  LayoutHelperStateImpl,
  LinkToTelegramImpl,
  LoadingIndicatorImpl,
  LocatorParserImpl,
  type MobilePrefixProviderImpl,
  OAuth2RestClientImpl,
  OtpImpl,
  type PushAdvertService,
  RPCTimeoutErrorVisibilityImpl,
  type SentryLogService,
  SignOutReasonLog,
  SpecialLocationImpl,
  SplashScreenStateImpl,
  type StubLinkToEmailServiceImpl,
  type StubTelegramMiniAppImpl,
  TimeImpl,
  TimeStateImpl,
  TransactionReportHelperImpl,
  TwoFaHelperImpl,
  TwoFaSettingsStateImpl,
  WalletStoreService,
  WalletsBalanceHistoryStoreImpl,
  WebSocketConnectionTunnelImpl,
  WindowDimensionsStateService,
} from "common";
import {
  AppearanceService,
  AppWindowService,
  FileSystemFactoryImpl,
  NavigationContainerThemeImpl,
  WindowDimensionsService,
} from "common/views";
import { AccountStoreService } from "../account";
import { AdRepositoryStateService, AdSuspensionRepositoryImpl, AdvertHelperImpl } from "../adverts";
import {
  AnalyticsNotificationService,
  AppearanceAnalyticsServiceImpl,
  NavigationAnalyticsServiceImpl,
  RetryStrategyGaveUpAnalyticsServiceImpl,
} from "../analytics";
import {
  AccountIdStoreService,
  AppStateHelperService,
  AuthNavigationHelperImpl,
  AuthQueryImpl,
  type AuthResult,
  FreshAccessTokenStateImpl,
  FreshMultiFactorTokenStateImpl,
  JwtHelperImpl,
  type LocalAuthClientService,
  OAuth2RestClientHelperImpl,
  OnLogoutResetServiceImpl,
} from "../auth";
import { ConfigExchangeService } from "../config";
import {
  ConnectionCheckService,
  ConnectionSpawnerService,
  CriticalErrorStateService,
  IntervalRetryStrategyFactory,
  JsonRpcClientService,
  JsonRpcServerService,
  StringToJsonTunnelAdapter,
  UserStatusErrorDetectorServiceImpl,
  WebSocketFactoryImpl,
} from "../connection";
import {
  AccountDocumentManagerImpl,
  AccountDocumentRequestHelperImpl,
  AccountDocumentStoreImpl,
} from "../documents";
import { CommonErrorSummaryTranslatorImpl } from "../errors";
import { AddressUriHelperImpl, QrCodeHandlerImpl, TagIdentificationService } from "../links";
import {
  LanguageTranslationBridgeImpl,
  LegacyLocalizationImpl,
  LocalizationImpl,
  SystemLanguageProviderImpl,
  SystemLocaleProviderService,
  TranslationProviderImpl,
} from "../localization";
import {
  DuplexTunnelLogBridgeService,
  FetchLogBridgeService,
  LogExporterImpl,
  LogFilterImpl,
  LogProviderService,
  WebSocketLogBridgeService,
} from "../log";
import {
  BaseNavigationImpl,
  JugglerNavigationContainer,
  LargeNavigationContainerBindingImpl,
  LinkingOptionsProviderImpl,
  routesWithBlockchainNetworksWarning,
  routesWithoutAds,
  SmallNavigationContainerBindingImpl,
} from "../navigation";
import {
  BlockchainNetworksRepositoryStateService,
  BlockchainNetworksSuspensionRepositoryImpl,
} from "../networks";
import type {
  DeviceInfo,
  ExternalLocation,
  LocationSource,
  SessionContextProvider,
  Sharing,
} from "../platform";
import { ActiveSessionStoreImpl } from "../sessions";
import type { JsonKeyValueStoreImpl } from "../storage";
import {
  AddressHistoryRepositoryImpl,
  type AggregationItem,
  WalletsStateImpl,
  WalletTransactionsRequestHelperImpl,
} from "../wallets";
import type { CommonCoreService } from "./CommonCoreService";

/** Makes the members of the core available on the root, so that callers find everything in one place. */
abstract class RootOverCore {
  /**
   * This constructor finishes before the field initializers of `BaseRootService` run. They can
   * therefore use the getters below, as the RPC client does when it reads its timeout from
   * `configuration`.
   */
  constructor(protected readonly _core: CommonCoreService) {}

  /**
   * The members of the core are getters, not fields, so they need no place in the creation order,
   * and the root holds no second reference that could differ from the core's.
   */
  get debug() {
    return this._core.debug;
  }

  get appLifecycle() {
    return this._core.appLifecycle;
  }

  get configuration() {
    return this._core.configuration;
  }

  /**
   * The same object that the core created. It exists before the navigation members of the root do,
   * so these can read it in their constructors.
   */
  get navigationContainerState() {
    return this._core.navigationContainerState;
  }

  /**
   * `RootProvider` creates the root only when `core.initialized` is true, which requires
   * `isLoaded` here. Members created that way find the preferences loaded, even in their
   * constructors.
   */
  get userPreferenceState() {
    return this._core.userPreferenceState;
  }
}

/**
 * Owns the objects that exist once in the app on every platform. Members are created from top to bottom, so each member
 * has to be below those that its constructor needs.
 */
export abstract class BaseRootService extends RootOverCore {
  // Each platform's subclass creates these members. They don't exist yet while the other members of this class are
  // created.
  abstract readonly authClient: LocalAuthClientService;
  /**
   * The only abstract member that `subscribe()` below starts. A subclass just has to create it,
   * and must start any other platform service itself.
   */
  abstract readonly debugLocationDetector: DebugLocationDetectorService;
  abstract readonly deviceInfo: DeviceInfo;
  abstract readonly deviceScreenState: DeviceScreenStateImpl;
  abstract readonly externalLocation: ExternalLocation;
  abstract readonly http: Http;
  abstract readonly jsonKeyValueStore: JsonKeyValueStoreImpl;
  /**
   * This has the same type as `jsonKeyValueStore`, so the compiler can't tell if a subclass swaps
   * the two. The reset on logout deletes `twoFaSecret` here and `screenParams` in the other store,
   * and would miss both after a swap.
   */
  abstract readonly jsonSecureKeyValueStore: JsonKeyValueStoreImpl;
  abstract readonly linkToEmailService: StubLinkToEmailServiceImpl;
  abstract readonly locationSource: LocationSource;
  abstract readonly prefixProvider: MobilePrefixProviderImpl;
  abstract readonly pushAdvert: PushAdvertService;
  /**
   * Only `write` is required, so a platform can supply a simple object with that method in place
   * of the whole service.
   */
  abstract readonly sentryLog: Pick<SentryLogService, "write">;
  abstract readonly sessionContextProvider: SessionContextProvider;
  abstract readonly sharing: Sharing;
  abstract readonly telegramMiniApp: StubTelegramMiniAppImpl;

  readonly splashScreenState = new SplashScreenStateImpl();
  /**
   * A second name for the same object, so whatever is changed through one name is visible through
   * the other.
   */
  readonly splashScreenBinding = this.splashScreenState;
  /**
   * The factory is used immediately and not kept. Whatever `create()` reads from the root has to
   * exist at this point, which is true only of the core's members and the splash screen state
   * above.
   */
  readonly fileSystem = new FileSystemFactoryImpl(this).create();
  readonly logExporter = new LogExporterImpl(this);
  readonly time = new TimeImpl();
  readonly timeState = new TimeStateImpl();
  readonly errorRepository = new ErrorRepositoryImpl();
  /**
   * Other members see only the caching wrapper, because the inner object isn't stored on the root.
   * Both are created before `json`, so their constructors can't read that member.
   */
  readonly jwt = new CachingJwtImpl(new JwtImpl(this));
  readonly jwtHelper = new JwtHelperImpl(this);
  readonly json = new JsonImpl(this);
  readonly errorParser = new ErrorParserImpl(this, new CommonErrorSummaryTranslatorImpl(this));
  readonly oAuth2RestClient = new OAuth2RestClientImpl(this);
  readonly oAuth2RestClientHelper = new OAuth2RestClientHelperImpl(this);
  readonly contentServiceRestClient = new ContentServiceRestClientImpl(this);
  readonly authQuery = new AuthQueryImpl(this);
  readonly accountIdStore = new AccountIdStoreService(this);
  /**
   * The class comes from `common` and leaves the type of the result open. It's set here to the
   * type that this package uses.
   */
  readonly authState = new AuthStateService<AuthResult>(this);
  readonly freshAccessTokenState = new FreshAccessTokenStateImpl(this);
  readonly freshMultiFactorTokenState = new FreshMultiFactorTokenStateImpl(this);
  /**
   * Kept under a protected name, so that services which look for `deviceIdentification` on the
   * root find the state object below instead of this one.
   */
  protected readonly _originalDeviceIdentification = new DeviceIdentificationImpl(this);
  /**
   * Gets an object with only the original in it, not the root. On the root, `deviceIdentification`
   * is this state object itself, so passing `this` would make it refer to itself.
   */
  readonly deviceIdentificationState = new DeviceIdentificationStateImpl({
    deviceIdentification: this._originalDeviceIdentification,
  });
  /**
   * The public name leads to the state object. A member that gets the root uses this one and never
   * the original directly.
   */
  readonly deviceIdentification = this.deviceIdentificationState;
  readonly accountStore = new AccountStoreService(this);
  readonly layoutHelperState = new LayoutHelperStateImpl(this);
  readonly navigationContainer = new JugglerNavigationContainer(this);
  readonly appStateHelper = new AppStateHelperService(this);
  readonly addressUriHelper = new AddressUriHelperImpl(this);
  readonly smallNavigationContainerBinding = new SmallNavigationContainerBindingImpl(this);
  readonly largeNavigationContainerBinding = new LargeNavigationContainerBindingImpl(this);
  readonly linkingOptionsProvider = new LinkingOptionsProviderImpl(this);
  readonly navigationContainerTheme = new NavigationContainerThemeImpl(this);
  readonly specialLocation = new SpecialLocationImpl();
  readonly locatorParser = new LocatorParserImpl();
  readonly location = new ForegroundLocationImpl(this);
  readonly navigation = new BaseNavigationImpl(this);
  readonly appWindow = new AppWindowService();
  readonly appWindowState = new AppWindowStateService(this);
  readonly windowDimensions = new WindowDimensionsService();
  readonly windowDimensionsState = new WindowDimensionsStateService(this);
  readonly languageTranslationBridge = new LanguageTranslationBridgeImpl();
  readonly systemLocaleProvider = new SystemLocaleProviderService(this);
  readonly translationProvider = new TranslationProviderImpl();
  readonly localization = new LocalizationImpl(this);
  readonly systemLanguageProvider = new SystemLanguageProviderImpl(this);
  readonly translation = new LegacyLocalizationImpl(this);
  readonly appearance = new AppearanceService(this);
  readonly crypto = new CryptoImpl(this);
  readonly otp = new OtpImpl(this);
  protected readonly _wsFactory = new WebSocketFactoryImpl(this);
  /**
   * The factory is passed separately because it's protected: a service can't ask for it in the
   * type of its root.
   */
  protected readonly _wsTunnel = new WebSocketConnectionTunnelImpl(this, this._wsFactory);
  /**
   * The public name of the tunnel. It's the same object that the JSON adapter below is built on,
   * so there is one connection tunnel for both.
   */
  readonly connection = this._wsTunnel;
  readonly connectionState = new ConnectionStateService(this);
  /**
   * One adapter is shared by the RPC server and client, the log bridge and the two error services
   * that take a tunnel. `subscribe()` starts it once for all of them, before the client and the
   * server.
   */
  protected readonly _jsonTunnel = new StringToJsonTunnelAdapter(this, this._wsTunnel);
  /**
   * JSON-RPC matches an answer to its call by the id. A second client on the same tunnel would
   * have to take its ids from here too, or two pending calls could have the same one.
   */
  protected readonly _ids = increment();
  readonly tovrinWalletJsonRpcServer = new JsonRpcServerService(this._jsonTunnel);
  protected readonly _duplexTunnelLogBridge = new DuplexTunnelLogBridgeService(this, this._jsonTunnel);
  protected readonly _retryStrategyFactory = new IntervalRetryStrategyFactory(this);
  /**
   * The factory creates one strategy for the whole app. Members that need to share its progress
   * have to use this object and not create another one.
   */
  readonly retryStrategy = this._retryStrategyFactory.create();
  /**
   * The same object as `retryStrategy`. The reset on logout uses this name, and so resets the very
   * strategy that the rest of the app uses.
   */
  readonly retryStrategyState = this.retryStrategy;
  readonly connectionSpawner = new ConnectionSpawnerService(this);
  readonly connectionCheck = new ConnectionCheckService(this);
  readonly fetchLogBridge = new FetchLogBridgeService(this);
  readonly webSocketLogBridge = new WebSocketLogBridgeService(this);
  /**
   * Members above this line were created while `log` was still undefined. They may write to the
   * log in their methods, but not in their constructors.
   */
  readonly log = new LogProviderService(this);
  readonly signOutReasonLog = new SignOutReasonLog();
  readonly logFilter = new LogFilterImpl(this);
  readonly loadingIndicator = new LoadingIndicatorImpl();
  readonly walletsState = new WalletsStateImpl(this);
  readonly walletTransactionsRequestHelper = new WalletTransactionsRequestHelperImpl(this);
  readonly walletStore = new WalletStoreService(this);
  readonly walletsBalanceHistoryStore = new WalletsBalanceHistoryStoreImpl(this);
  readonly currenciesRateStore = new CurrenciesRateStoreService(this);
  readonly currencyStore = new CurrencyStoreImpl(this);
  readonly currenciesRateHistoryStore = new CurrenciesRateHistoryStoreImpl(this);
  readonly blockchainNetworksVisibilityState = new BlockchainNetworksVisibilityStateService(
    this,
    routesWithBlockchainNetworksWarning,
  );
  readonly blockchainNetworksRepositoryState = new BlockchainNetworksRepositoryStateService(this);
  /**
   * Created before the suspension repository on the next line, unlike its counterpart for adverts.
   * Its constructor therefore can't read that repository, while its methods can.
   */
  readonly blockchainNetworksSuspensionState = new BlockchainNetworksSuspensionStateService(this);
  readonly blockchainNetworksSuspensionRepository = new BlockchainNetworksSuspensionRepositoryImpl(this);
  readonly addressParser = new AddressParserImpl();
  readonly addressHistoryRepository = new AddressHistoryRepositoryImpl(this);
  readonly flashMessage = new FlashMessageImpl();
  readonly criticalErrorState = new CriticalErrorStateService(this, this._jsonTunnel);
  readonly authNavigationHelper = new AuthNavigationHelperImpl(this);
  readonly userStatusErrorDetector = new UserStatusErrorDetectorServiceImpl(this, this._jsonTunnel);
  readonly twoFaSettingsState = new TwoFaSettingsStateImpl(this);
  readonly lastTransactionStore = new LastTransactionStoreService<AggregationItem>(this);
  readonly twoFaHelper = new TwoFaHelperImpl(this);
  readonly tagIdentification = new TagIdentificationService(this);
  /**
   * Uses the RPC client, which is created much further down. That works because the constructor
   * only stores the root and sets up the observables. The client is first read when `refresh()` or
   * `delete()` runs.
   */
  readonly activeSessionsStore = new ActiveSessionStoreImpl(this);
  readonly accountDocumentStore = new AccountDocumentStoreImpl();
  /**
   * The request helper isn't a member of the root, so no other service can reach it there.
   */
  readonly accountDocumentManager = new AccountDocumentManagerImpl(
    this,
    new AccountDocumentRequestHelperImpl(this),
  );
  readonly accountDocumentTypeManager = new AccountDocumentTypeManagerImpl(this);
  readonly advertHelper = new AdvertHelperImpl(this);
  readonly adSuspensionRepository = new AdSuspensionRepositoryImpl(this);
  readonly adSuspensionState = new AdSuspensionStateService(this);
  readonly adRepositoryState = new AdRepositoryStateService(this);
  readonly adVisibilityState = new AdVisibilityStateService(this, routesWithoutAds);
  readonly accountLinkageHandler = new AccountLinkageHandlerImpl(this);
  readonly linkToTelegram = new LinkToTelegramImpl(this);
  /**
   * This resets a fixed list of stores that it names one by one. A new store with data of the user
   * has to be added there as well, because creating it here isn't enough to have it emptied on
   * logout.
   */
  readonly onLogoutResetService = new OnLogoutResetServiceImpl(this);
  readonly configExchange = new ConfigExchangeService(this);
  readonly transactionReportHelper = new TransactionReportHelperImpl(this);
  readonly rpcTimeoutErrorVisibility = new RPCTimeoutErrorVisibilityImpl();
  readonly launchApplicationUniqueIdProvider = new LauidProviderImpl(this);
  readonly analyticsNotificationService = new AnalyticsNotificationService(this);
  readonly appearanceAnalyticsServiceImpl = new AppearanceAnalyticsServiceImpl(this);
  readonly authStackNavigation = new AuthStackNavigationImpl();
  readonly navigationAnalyticsService = new NavigationAnalyticsServiceImpl(this);
  readonly qrCodeHandler = new QrCodeHandlerImpl(this);
  readonly retryStrategyGaveUpAnalyticsService = new RetryStrategyGaveUpAnalyticsServiceImpl(this);
  /**
   * The timeout is read from the configuration once, while the root is created. If that value is
   * replaced later, this client keeps the old one. The tunnel and the ids are passed as arguments
   * because they're protected.
   */
  readonly tovrinWalletJsonRpcClient = new JsonRpcClientService(
    this,
    this._jsonTunnel,
    this._ids,
    this.configuration.values.tovrinWalletJsonRpcTimeout,
  );
  /**
   * Reads a property of the client during creation, so it has to stay below the client. Moved
   * above it, this line would throw, because the client would still be undefined.
   */
  readonly tovrinWalletJsonRpcCallRouterSource = this.tovrinWalletJsonRpcClient.settledCalls;

  /** Starts the services from top to bottom. Listeners for the same event are called in this order. */
  subscribe(): Disposer {
    // Arguments are evaluated from left to right, so the services start one after the other, and
    // `batchDisposers` runs when all have started. The account id and the authentication state
    // come first. The JSON tunnel comes before the RPC client, the server and the log bridge, and
    // the connection spawner follows these. A service that is created above but missing from this
    // list doesn't start here.
    return batchDisposers(
      this.accountIdStore.subscribe(),
      this.authState.subscribe(),
      this.navigation.subscribe(),
      this.appWindow.subscribe(),
      this.appWindowState.subscribe(),
      this.windowDimensions.subscribe(),
      this.windowDimensionsState.subscribe(),
      this.systemLocaleProvider.subscribe(),
      this.appearance.subscribe(),
      this.accountStore.subscribe(),
      this.appStateHelper.subscribe(),
      this.fetchLogBridge.subscribe(),
      this.webSocketLogBridge.subscribe(),
      this.connectionState.subscribe(),
      this.tagIdentification.subscribe(),
      this._jsonTunnel.subscribe(),
      this.tovrinWalletJsonRpcClient.subscribe(),
      this.tovrinWalletJsonRpcServer.subscribe(),
      this._duplexTunnelLogBridge.subscribe(),
      this.connectionSpawner.subscribe(),
      this.connectionCheck.subscribe(),
      this.walletStore.subscribe(),
      this.currenciesRateStore.subscribe(),
      this.debugLocationDetector.subscribe(),
      this.criticalErrorState.subscribe(),
      this.userStatusErrorDetector.subscribe(),
      this.lastTransactionStore.subscribe(),
      this.adSuspensionState.subscribe(),
      this.adRepositoryState.subscribe(),
      this.adVisibilityState.subscribe(),
      this.onLogoutResetService.subscribe(),
      this.signOutReasonLog.subscribe(),
      this.blockchainNetworksVisibilityState.subscribe(),
      this.blockchainNetworksSuspensionState.subscribe(),
      this.blockchainNetworksRepositoryState.subscribe(),
      this.configExchange.subscribe(),
      this.appearanceAnalyticsServiceImpl.subscribe(),
      this.navigationAnalyticsService.subscribe(),
      this.retryStrategyGaveUpAnalyticsService.subscribe(),
      this.analyticsNotificationService.subscribe(),
    );
  }
}
