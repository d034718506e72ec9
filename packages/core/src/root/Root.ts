/*
 * Describes the root as screens see it, in types alone, with nothing left at run time. It extends
 * a class with protected members, so TypeScript lets only `BaseRootService` and its subclasses
 * implement it. `useRoot()` casts to this type without a check, so a member that a platform
 * doesn't create is undefined there, although the type promises it.
 */
import type { InstallReferrerIdentificationService, PermissionQueueProtectorImpl } from "common";
import type { CommonExpiredTokenRecoveryImpl, LocalAuthClientService } from "../auth";
import type {
  MobileBiometricSettingsManagerImpl,
  MobileBiometricStateHelperImpl,
  MobileBiometricsService,
} from "../biometrics";
import type { MobilePostBrowserReturnService } from "../navigation";
import type {
  Alert,
  AppleOAuth2Provider,
  AppUpdates,
  BootSplash,
  Camera,
  ExternalLocation,
  GoogleOAuth2Provider,
  Haptics,
  LocationQuery,
  ManualTestHelper,
  PreferenceStore,
  WebBrowser,
  WebPage,
} from "../platform";
import type { MobileTransactionReportImpl } from "../statements";
import type { BaseRootService } from "./BaseRootService";

/** Everything that screens can access with `useRoot()`: the members of every root, and those that the platform adds. */
export interface Root extends BaseRootService {
  readonly alert: Alert;
  readonly appUpdates: AppUpdates;
  readonly appleOAuth2Provider: AppleOAuth2Provider;
  /**
   * Has the same type as the inherited `authClient`, so the compiler accepts either in place of
   * the other.
   */
  readonly authHelper: LocalAuthClientService;
  readonly biometricSettingsManager: MobileBiometricSettingsManagerImpl;
  readonly biometricStateHelper: MobileBiometricStateHelperImpl;
  readonly biometrics: MobileBiometricsService;
  readonly bootSplash: BootSplash;
  readonly camera: Camera;
  readonly expiredTokenRecovery: CommonExpiredTokenRecoveryImpl;
  /**
   * Repeats the inherited member with the same type and so doesn't narrow it.
   */
  readonly externalLocation: ExternalLocation;
  readonly googleOAuth2Provider: GoogleOAuth2Provider;
  readonly haptics: Haptics;
  /**
   * Reduced to the one method that screens may call, so a platform needn't supply the whole
   * service.
   */
  readonly installReferrerIdentification: Pick<InstallReferrerIdentificationService, "getInstallReferrer">;
  readonly keyValueStore: PreferenceStore;
  readonly locationQuery: LocationQuery;
  readonly manualTestHelper: ManualTestHelper;
  readonly permissionQueueProtector: PermissionQueueProtectorImpl;
  readonly postBrowserReturnService: MobilePostBrowserReturnService;
  readonly transactionReport: MobileTransactionReportImpl;
  readonly webBrowser: WebBrowser;
  readonly WebPage: WebPage;
}
