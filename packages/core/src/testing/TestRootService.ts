/*
 * Assembles the app's services for tests, with a simulated phone and server in place of the real
 * ones. Field initializers create the services that only need the root, and the constructor then
 * connects those that need `device` or `network`. Services find each other through the root, so a
 * test can act on the device and watch the effect in any of them. Stored data belongs to the
 * device, not to the root. After construction, `subscribe` starts the services that listen for
 * changes, and returns a disposer to stop them.
 */
import {
  BusImpl,
  batchDisposers,
  DebugLocationDetectorService,
  DeviceScreenStateImpl,
  type Disposer,
  type Http,
  MobilePrefixProviderImpl,
  PermissionQueueProtectorImpl,
  PushAdvertService,
  type SentryLogService,
  StubLinkToEmailServiceImpl,
  StubTelegramMiniAppImpl,
  success,
} from "common";
import { DevicePixelRatioImpl } from "common/views";
import { CommonExpiredTokenRecoveryImpl, LocalAuthClientService } from "../auth";
import {
  MobileBiometricSettingsManagerImpl,
  MobileBiometricSettingsRpcHelperImpl,
  MobileBiometricSettingsStoreService,
  MobileBiometricStateHelperImpl,
  MobileBiometricsService,
} from "../biometrics";
import { MobilePostBrowserReturnService } from "../navigation";
import type { AppleOAuth2Provider, LocationSource, SessionContextProvider } from "../platform";
import { BaseRootService, type CommonCoreService, type Root } from "../root";
import { MobileTransactionReportImpl } from "../statements";
import { JsonKeyValueStoreImpl } from "../storage";
import type { TestDevice } from "./TestDevice";
import type { TestServerConnection } from "./TestServerConnection";

/** The app's root on a simulated phone. */
export class TestRootService extends BaseRootService implements Root {
  readonly installReferrerIdentification: TestDevice["installReferrer"];
  readonly http: Http;
  readonly keyValueStore: TestDevice["preferences"];
  readonly jsonKeyValueStore: JsonKeyValueStoreImpl;
  readonly deviceInfo: TestDevice["info"];
  readonly jsonSecureKeyValueStore: JsonKeyValueStoreImpl;
  readonly bootSplash = { completed: true };
  readonly prefixProvider = new MobilePrefixProviderImpl();
  readonly locationQuery: TestDevice["locationQuery"];
  readonly locationSource: LocationSource;
  readonly alert: TestDevice["alert"];
  readonly externalLocation: TestDevice["externalLocation"];
  readonly telegramMiniApp = new StubTelegramMiniAppImpl();
  readonly linkToEmailService = new StubLinkToEmailServiceImpl();
  readonly appleOAuth2Provider: AppleOAuth2Provider;
  readonly googleOAuth2Provider: TestDevice["google"];
  readonly biometrics: MobileBiometricsService;
  /**
   * Initializers like this one run after `super(core)` but before the rest of the constructor. The
   * root that they pass on still lacks members such as `http` and `biometrics`, so these services
   * must not read them in their own constructors.
   */
  readonly biometricRpcHelper = new MobileBiometricSettingsRpcHelperImpl(this);
  readonly biometricStore = new MobileBiometricSettingsStoreService(this);
  readonly biometricSettingsManager = new MobileBiometricSettingsManagerImpl(this);
  readonly biometricStateHelper = new MobileBiometricStateHelperImpl(this);
  readonly appUpdates: TestDevice["updates"];
  readonly manualTestHelper: TestDevice["manualTestHelper"];
  readonly camera: TestDevice["camera"];
  readonly haptics: TestDevice["haptics"];
  readonly sharing: TestDevice["sharing"];
  readonly sessionContextProvider: SessionContextProvider = {
    getContext: () => ({ platform: "ANDROID", platform_version: "15", device_name: "Test phone" }),
  };
  readonly permissionQueueProtector = new PermissionQueueProtectorImpl();
  readonly sentryLog: Pick<SentryLogService, "write">;
  readonly devicePixelRatio = new DevicePixelRatioImpl();
  readonly deviceScreenState = new DeviceScreenStateImpl(this);
  readonly expiredTokenRecovery = new CommonExpiredTokenRecoveryImpl(this);
  readonly webBrowser: TestDevice["webBrowser"];
  readonly WebPage: TestDevice["WebPage"];
  readonly debugLocationDetector = new DebugLocationDetectorService(this);
  readonly authClient = new LocalAuthClientService(this);
  /**
   * The same object under a second name. It must stay below `authClient`, because initializers run
   * from top to bottom.
   */
  readonly authHelper = this.authClient;
  readonly transactionReport: MobileTransactionReportImpl;
  readonly pushAdvert = new PushAdvertService(this);
  readonly postBrowserReturnService = new MobilePostBrowserReturnService(this);

  constructor(core: CommonCoreService, device: TestDevice, network: TestServerConnection) {
    super(core);
    this.http = network;
    this.installReferrerIdentification = device.installReferrer;
    this.keyValueStore = device.preferences;
    // Shares its texts with `keyValueStore`, so a value that is written here appears there as JSON
    // under the same key. The secure store below uses a separate map.
    this.jsonKeyValueStore = new JsonKeyValueStoreImpl(this, device.preferences);
    this.deviceInfo = device.info;
    this.jsonSecureKeyValueStore = new JsonKeyValueStoreImpl(this, device.secrets);
    this.locationQuery = device.locationQuery;
    // Reads the link when it is asked for, so a test can still set `initialLink` after it has
    // created the root.
    this.locationSource = { getInitial: async () => success(device.initialLink), updates: new BusImpl() };
    this.alert = device.alert;
    this.externalLocation = device.externalLocation;
    this.appleOAuth2Provider = {
      // Reads the identity at each attempt, so a test can change the user's choice in between.
      // Without an identity, it returns without signing in or throwing, as if the user had
      // cancelled. Unlike the Google provider, which returns its answer to the caller, this one
      // passes the token to `authClient` itself.
      signIn: async () => {
        if (device.identity !== undefined) {
          await this.authClient.preSignIn({ provider: "apple", token: device.identity });
        }
      },
    };
    this.googleOAuth2Provider = device.google;
    this.biometrics = new MobileBiometricsService(this, device.biometrics);
    this.appUpdates = device.updates;
    this.manualTestHelper = device.manualTestHelper;
    this.camera = device.camera;
    this.haptics = device.haptics;
    this.sharing = device.sharing;
    // The files come from the same connection as `http`, so statements are downloaded from the
    // server that has issued their tokens.
    this.transactionReport = new MobileTransactionReportImpl(this, network.statementFiles);
    this.webBrowser = device.webBrowser;
    this.WebPage = device.WebPage;
    // `void` discards the new length that `push` returns.
    this.sentryLog = { write: (text) => void device.reports.push(text) };
  }

  /**
   * Subscribes the base services first, then those of this class in the listed order, and combines
   * their disposers into one. A service that is added to this class and has to listen for changes
   * must be listed here, because creating it doesn't call its `subscribe`.
   */
  override subscribe(): Disposer {
    return batchDisposers(
      super.subscribe(),
      this.authClient.subscribe(),
      this.biometricStore.subscribe(),
      this.biometrics.subscribe(),
      this.pushAdvert.subscribe(),
      this.postBrowserReturnService.subscribe(),
    );
  }
}
