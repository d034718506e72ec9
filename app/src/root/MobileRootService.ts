/*
 * Creates the phone's services as class fields and hands many of them `this`, through which they
 * can find each other. Fields are initialized from top to bottom, after those of the base class. A
 * constructor can therefore only read services that stand above its own field; the later ones are
 * still `undefined`, and can only be looked up once the root is complete. Starting is a separate
 * step: `subscribe` has an order of its own, and returns one disposer for everything it has
 * started.
 */
import {
  batchDisposers,
  DebugLocationDetectorService,
  DeviceScreenStateImpl,
  type Disposer,
  HttpFactory,
  InstallReferrerIdentificationService,
  MessageHandlerImpl,
  MobilePrefixProviderImpl,
  PermissionQueueProtectorImpl,
  PushAdvertService,
  parseInstallReferrer,
  SentryLogService,
  StubLinkToEmailServiceImpl,
  StubTelegramMiniAppImpl,
} from "common";
import { DevicePixelRatioImpl } from "common/views";
import {
  BaseRootService,
  CommonAppViewportImpl,
  CommonExpiredTokenRecoveryImpl,
  CommonQrCodeScannerImpl,
  JsonKeyValueStoreImpl,
  LocalAuthClientService,
  LocationSourceLogBridgeService,
  MessagingLogBridgeService,
  MobileBiometricSettingsManagerImpl,
  MobileBiometricSettingsRpcHelperImpl,
  MobileBiometricSettingsStoreService,
  MobileBiometricStateHelperImpl,
  MobileBiometricsService,
  MobilePostBrowserReturnService,
  MobileTransactionReportImpl,
  type Root,
} from "core";
import { notificationLinks } from "../headless/notificationLinks";
import { AlertImpl } from "../platform/alert";
import { MobileAppleOAuth2ProviderServiceFactory } from "../platform/appleOAuth2Provider";
import { AppUpdatesImpl } from "../platform/appUpdates";
import { TenjinInitializerService } from "../platform/attribution";
import { BiometricKeysImpl } from "../platform/biometricKeys";
import { BootSplashService } from "../platform/bootSplash";
import { CommonCameraImpl } from "../platform/camera";
import { ClientMetaProviderImpl } from "../platform/clientMeta";
import { MobileManualTestHelperImpl, Sentry } from "../platform/crashReporting";
import { MobileDeviceInfoImpl } from "../platform/deviceInfo";
import { GoogleOAuth2ProviderImpl } from "../platform/googleOAuth2Provider";
import { HapticsImpl } from "../platform/haptics";
import { MobileNativeGooglePlayInstallReferrerProviderImpl } from "../platform/installReferrer";
import {
  DynamicLinksLocationSourceService,
  MobileExternalLocationImpl,
  MobileInternalLocationService,
  MobileLocationQueryImpl,
} from "../platform/links";
import {
  MessagingRootService,
  MobileMessagingIdentityService,
  MobileMessagingService,
} from "../platform/messaging";
import {
  CommonPrepareNotificationsService,
  HeadlessLocalNotificationsFactory,
  LocalNotificationsLocationSourceImpl,
  MobileLocalNotificationsService,
  MobileNotificationPermissionsImpl,
} from "../platform/notifications";
import { MobileSessionContextProviderImpl } from "../platform/sessionContext";
import { SharingImpl } from "../platform/sharing";
import { statementFiles } from "../platform/statementFiles";
import { MobileKeyValueStoreImpl, MobileSecureKeyValueStoreImpl } from "../platform/storage";
import { MobileWebBrowserImpl } from "../platform/webBrowser";
import { MobileWebPage } from "../platform/webPage";

/** The composition root of the phone app. It adds the phone's services to those that all platforms share. */
export class MobileRootService extends BaseRootService implements Root {
  readonly installReferrerIdentification = new InstallReferrerIdentificationService(
    this,
    parseInstallReferrer,
  );
  readonly alert = new AlertImpl();
  /**
   * Not created here: this is the module's own object, which code without a root can import as
   * well.
   */
  readonly notificationLinks = notificationLinks;
  readonly localNotificationsLocationSource = new LocalNotificationsLocationSourceImpl(this);
  protected readonly _httpFactory = new HttpFactory(this);
  /**
   * Has to stand below `_httpFactory`, because this line already calls it. The other fields that
   * are made by a factory follow the same rule.
   */
  readonly http = this._httpFactory.create();
  readonly keyValueStore = new MobileKeyValueStoreImpl(this);
  /**
   * Takes `keyValueStore` as an argument, so that field has to be initialized first. The same
   * holds for the secure pair below.
   */
  readonly jsonKeyValueStore = new JsonKeyValueStoreImpl(this, this.keyValueStore);
  readonly deviceInfo = new MobileDeviceInfoImpl();
  /**
   * Backed by `secrets` instead of `preferences`, so clearing `keyValueStore` leaves its texts in
   * place, both on phones and in browsers.
   */
  readonly secureKeyValueStore = new MobileSecureKeyValueStoreImpl(this);
  readonly jsonSecureKeyValueStore = new JsonKeyValueStoreImpl(this, this.secureKeyValueStore);
  readonly bootSplash = new BootSplashService(this);
  readonly dynamicLinksLocationSource = new DynamicLinksLocationSourceService(this);
  /**
   * Gets its source as an argument, so it is tied to the dynamic links and not to the root's
   * `locationSource`.
   */
  readonly dynamicLinksLogBridge = new LocationSourceLogBridgeService(this, this.dynamicLinksLocationSource);
  readonly prefixProvider = new MobilePrefixProviderImpl();
  readonly locationQuery = new MobileLocationQueryImpl();
  readonly internalLocation = new MobileInternalLocationService(this);
  /**
   * A second name for the same object, not another service. `subscribe` must only start it once,
   * as `internalLocation`.
   */
  readonly locationSource = this.internalLocation;
  readonly externalLocation = new MobileExternalLocationImpl();
  readonly webBrowser = new MobileWebBrowserImpl();
  /**
   * The component itself and not an instance, so that it can be rendered as `<root.WebPage />`.
   */
  readonly WebPage = MobileWebPage;
  readonly camera = new CommonCameraImpl();
  readonly telegramMiniApp = new StubTelegramMiniAppImpl();
  readonly linkToEmailService = new StubLinkToEmailServiceImpl();
  readonly googleOAuth2Provider = new GoogleOAuth2ProviderImpl(this);
  protected readonly _appleOAuth2ProviderFactory = new MobileAppleOAuth2ProviderServiceFactory(this);
  readonly appleOAuth2Provider = this._appleOAuth2ProviderFactory.create();
  protected readonly _headlessLocalNotificationsFactory = new HeadlessLocalNotificationsFactory(this);
  readonly headlessLocalNotifications = this._headlessLocalNotificationsFactory.create();
  readonly localNotifications = new MobileLocalNotificationsService(this);
  readonly notificationPermissions = new MobileNotificationPermissionsImpl(this);
  readonly prepareNotifications = new CommonPrepareNotificationsService(this);
  readonly messaging = new MobileMessagingService(this);
  /**
   * The keys are passed in directly and have no field of their own, so other services can't reach
   * them through the root.
   */
  readonly biometrics = new MobileBiometricsService(this, new BiometricKeysImpl());
  readonly biometricRpcHelper = new MobileBiometricSettingsRpcHelperImpl(this);
  readonly biometricStore = new MobileBiometricSettingsStoreService(this);
  readonly biometricSettingsManager = new MobileBiometricSettingsManagerImpl(this);
  readonly biometricStateHelper = new MobileBiometricStateHelperImpl(this);
  readonly appUpdates = new AppUpdatesImpl();
  readonly manualTestHelper = new MobileManualTestHelperImpl();
  readonly haptics = new HapticsImpl();
  readonly sharing = new SharingImpl(this);
  readonly sessionContextProvider = new MobileSessionContextProviderImpl();
  readonly clientMetaProvider = new ClientMetaProviderImpl(this);
  readonly messageHandler = new MessageHandlerImpl(this);
  /**
   * Code that holds the root can't use a protected field such as this one, but the service still
   * needs its call in `subscribe`.
   */
  protected readonly _messagingLogBridge = new MessagingLogBridgeService(this);
  readonly permissionQueueProtector = new PermissionQueueProtectorImpl();
  readonly messagingIdentity = new MobileMessagingIdentityService(this);
  readonly tenjinInitializerService = new TenjinInitializerService(this);
  /**
   * The service comes from `common`, and gets the platform's `Sentry` as an argument.
   */
  readonly sentryLog = new SentryLogService(this, Sentry);
  readonly devicePixelRatio = new DevicePixelRatioImpl();
  readonly deviceScreenState = new DeviceScreenStateImpl(this);
  readonly expiredTokenRecovery = new CommonExpiredTokenRecoveryImpl(this);
  readonly debugLocationDetector = new DebugLocationDetectorService(this);
  /**
   * Created late, but started before the phone's other services. The constructors above can't read
   * it yet.
   */
  readonly authClient = new LocalAuthClientService(this);
  /**
   * The same object as `authClient`, so both names share one state, and `subscribe` only starts it
   * under the first.
   */
  readonly authHelper = this.authClient;
  /**
   * `statementFiles` has one variant for phones and one for browsers. Both offer `download`,
   * `share` and `open`, so a change to one of these has to be made in both.
   */
  readonly transactionReport = new MobileTransactionReportImpl(this, statementFiles);
  protected readonly _messagingRoot = new MessagingRootService(this);
  readonly qrCodeScanner = new CommonQrCodeScannerImpl(this);
  readonly appViewport = new CommonAppViewportImpl(this);
  readonly pushAdvert = new PushAdvertService(this);
  readonly postBrowserReturnService = new MobilePostBrowserReturnService(this);
  /**
   * Initialized last, so the constructors of all other services find `undefined` here.
   */
  readonly nativeGooglePlayInstallReferrerProvider = new MobileNativeGooglePlayInstallReferrerProviderImpl(
    this,
  );

  /**
   * A getter is looked up at each access and isn't a key of the root itself, so it doesn't appear
   * in the list of members that the test checks.
   */
  get headlessMessagingHelper() {
    return this._messagingRoot.headlessMessagingHelper;
  }

  /**
   * Starts the sign-in client before the phone's other services. The client reads the stored credentials, and then
   * tells these services whether a user is signed in.
   */
  override subscribe(): Disposer {
    // Arguments are evaluated from left to right, so this list is the starting order: first the
    // shared services, then the sign-in client, then the rest. It differs from the order of the
    // fields. For example, `biometricStore` starts before `biometrics`, although it is created
    // after it. Each call returns a disposer, and `batchDisposers` combines them into the one that
    // stops everything. A new service that has to be started needs a line here, because its field
    // alone only creates it.
    return batchDisposers(
      super.subscribe(),
      this.authClient.subscribe(),
      this.installReferrerIdentification.subscribe(),
      this.debugLocationDetector.subscribe(),
      this.bootSplash.subscribe(),
      this.dynamicLinksLocationSource.subscribe(),
      this.dynamicLinksLogBridge.subscribe(),
      this.internalLocation.subscribe(),
      this.appleOAuth2Provider.subscribe(),
      this.localNotifications.subscribe(),
      this.prepareNotifications.subscribe(),
      this.messaging.subscribe(),
      this.messagingIdentity.subscribe(),
      this._messagingLogBridge.subscribe(),
      this.biometricStore.subscribe(),
      this.biometrics.subscribe(),
      this.tenjinInitializerService.subscribe(),
      this.sentryLog.subscribe(),
      this._messagingRoot.subscribe(),
      this.pushAdvert.subscribe(),
      this.postBrowserReturnService.subscribe(),
    );
  }
}
