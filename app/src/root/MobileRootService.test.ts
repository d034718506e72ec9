import { isStartable, readNames } from "core/testing";
import { expect, it, vi } from "vitest";
import { MobileRootServiceFactoryImpl } from ".";

/** The order is fixed. */
const MEMBERS = `
  installReferrerIdentification alert pressedLinks localNotificationsLocationSource _httpFactory http
  keyValueStore jsonKeyValueStore deviceInfo secureKeyValueStore jsonSecureKeyValueStore bootSplash
  dynamicLinksLocationSource dynamicLinksLogBridge prefixProvider locationQuery internalLocation
  locationSource externalLocation webBrowser WebPage camera telegramMiniApp linkToEmailService
  googleOAuth2Provider _appleOAuth2ProviderFactory appleOAuth2Provider _headlessLocalNotificationsFactory
  headlessLocalNotifications localNotifications notificationPermissions prepareNotifications messaging
  biometrics biometricRpcHelper biometricStore biometricSettingsManager biometricStateHelper appUpdates
  manualTestHelper haptics sharing sessionContextProvider messageHandler _messagingLogBridge
  permissionQueueProtector messagingIdentity tenjinInitializerService sentryLog devicePixelRatio
  deviceScreenState expiredTokenRecovery debugLocationDetector authClient authHelper transactionReport
  _messagingRoot pushAdvert postBrowserReturnService nativeGooglePlayInstallReferrerProvider
`;

const SUBSCRIPTIONS = `
  authClient installReferrerIdentification debugLocationDetector bootSplash dynamicLinksLocationSource
  dynamicLinksLogBridge internalLocation localNotifications prepareNotifications messaging
  messagingIdentity _messagingLogBridge biometricStore biometrics tenjinInitializerService sentryLog
  _messagingRoot pushAdvert postBrowserReturnService
`;

it("builds and starts what only the phone has after all else, in its order, and stops it again", () => {
  const factory = new MobileRootServiceFactoryImpl();
  const root = factory.createRoot(factory.createCore());
  const names = Object.keys(root);
  const phoneNames = names.slice(names.indexOf("tovrinWalletJsonRpcCallRouterSource") + 1);
  expect(phoneNames).toEqual(readNames(MEMBERS));

  const started: string[] = [];
  const running: string[] = [];
  // Backwards, so that a member with two names is known by its first.
  const members = new Map(
    Object.entries(root)
      .reverse()
      .map(([name, member]) => [member, name]),
  );
  for (const [member, name] of members) {
    if (isStartable(member)) {
      vi.spyOn(member, "subscribe").mockImplementation(() => {
        started.push(name);
        running.push(name);
        return () => void running.splice(running.indexOf(name), 1);
      });
    }
  }
  const stop = root.subscribe();
  const phoneStarted = started.slice(started.indexOf("authClient"));
  expect(phoneStarted).toEqual(readNames(SUBSCRIPTIONS));
  expect(phoneStarted).toContain("biometrics");
  stop();
  expect(running).toEqual([]);
});
