/*
 * Pins the order in which the phone's root creates its services and the order in which it starts
 * them. The test compares the root's keys with `MEMBERS` and the started services with
 * `SUBSCRIPTIONS`, and then checks that nothing runs after the stop. Whoever adds, removes or
 * moves a service has to update these lists.
 */
import { splitNameList, trackStartedServices } from "core/testing";
import { expect, it } from "vitest";
import { MobileRootServiceFactoryImpl } from ".";

/** The services that only the phone's root has, in the order in which they must be created. */
const MEMBERS = `
  installReferrerIdentification alert notificationLinks localNotificationsLocationSource _httpFactory http
  keyValueStore jsonKeyValueStore deviceInfo secureKeyValueStore jsonSecureKeyValueStore bootSplash
  dynamicLinksLocationSource dynamicLinksLogBridge prefixProvider locationQuery internalLocation
  locationSource externalLocation webBrowser WebPage camera telegramMiniApp linkToEmailService
  googleOAuth2Provider _appleOAuth2ProviderFactory appleOAuth2Provider _headlessLocalNotificationsFactory
  headlessLocalNotifications localNotifications notificationPermissions prepareNotifications messaging
  biometrics biometricRpcHelper biometricStore biometricSettingsManager biometricStateHelper appUpdates
  manualTestHelper haptics sharing sessionContextProvider clientMetaProvider messageHandler
  _messagingLogBridge
  permissionQueueProtector messagingIdentity tenjinInitializerService sentryLog devicePixelRatio
  deviceScreenState expiredTokenRecovery debugLocationDetector authClient authHelper transactionReport
  _messagingRoot qrCodeScanner appViewport pushAdvert postBrowserReturnService
  nativeGooglePlayInstallReferrerProvider
`;

/**
 * The services that `subscribe` starts, in the order of its calls. It isn't the order of creation:
 * `authClient` comes first here, but is among the last in `MEMBERS`.
 */
const SUBSCRIPTIONS = `
  authClient installReferrerIdentification debugLocationDetector bootSplash dynamicLinksLocationSource
  dynamicLinksLogBridge internalLocation appleOAuth2Provider localNotifications prepareNotifications messaging
  messagingIdentity _messagingLogBridge biometricStore biometrics tenjinInitializerService sentryLog
  _messagingRoot pushAdvert postBrowserReturnService
`;

it("creates and starts the phone's services in the required order, and stops all of them", () => {
  const factory = new MobileRootServiceFactoryImpl();
  const root = factory.createRoot(factory.createCore());
  const names = Object.keys(root);
  // Class fields become keys in the order of their creation, those of the base class first, so the
  // phone's part follows the last shared service. If that name is missing, `indexOf` returns -1,
  // the slice starts at 0, and the comparison fails.
  const phoneNames = names.slice(names.indexOf("tovrinWalletJsonRpcCallRouterSource") + 1);
  expect(phoneNames).toEqual(splitNameList(MEMBERS));

  const { started, running } = trackStartedServices(root, { isDryRun: true });
  const stop = root.subscribe();
  // The shared services start earlier, so skip everything before `authClient`.
  expect(started.slice(started.indexOf("authClient"))).toEqual(splitNameList(SUBSCRIPTIONS));
  stop();
  expect(running.size).toBe(0);
});
