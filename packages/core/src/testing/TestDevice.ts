import {
  type DevicePermission,
  type Either,
  type ErrorObject,
  error,
  PermissionStatus,
  success,
} from "common";
import type {
  Alert,
  AppUpdates,
  Camera,
  DeviceInfo,
  ExternalLocation,
  GoogleAnswer,
  GoogleOAuth2Provider,
  Haptics,
  LocationQuery,
  ManualTestHelper,
  PreferenceStore,
  Sharing,
  WebBrowser,
  WebPage,
  WebPageProps,
} from "../platform";
import { TestBiometricKeys } from "./TestBiometricKeys";

/**
 * A simulated phone. It keeps everything in memory, and records what leaves the app, such as copied texts and opened
 * URLs.
 */
export class TestDevice {
  readonly preferences = new TestKeyValueStore();
  readonly secrets = new TestKeyValueStore();
  /** The data of the app's core, such as the language, environments and debug settings. */
  readonly coreStorage = new Map<string, string>();
  /** The link that opened the app. */
  initialLink?: string;
  readonly openedUrls: string[] = [];
  readonly copiedTexts: string[] = [];
  readonly sharedTexts: string[] = [];
  readonly alerts: string[] = [];
  /** All messages that were sent to crash reporting. */
  readonly reports: string[] = [];

  /** The account that the user chooses at Google or Apple. If it's `undefined`, the user cancels. */
  identity?: string;
  readonly biometrics = new TestBiometricKeys();

  readonly google: GoogleOAuth2Provider = {
    hasPlayServices: async () => true,
    signIn: async () => this._askGoogle(),
    signInByBrowser: async () => this._askGoogle(),
  };

  readonly info: DeviceInfo = {
    getBundleId: () => "com.tovrinwallet",
    getAppVersion: () => "1.2.3",
    getAppVersionWithBuildNumber: () => "1.2.3 (45)",
    isTablet: () => false,
  };

  readonly externalLocation: ExternalLocation = {
    open: async (url) => {
      this.openedUrls.push(url);
      return success();
    },
  };

  readonly webBrowser: WebBrowser = {
    open: async (url) => {
      this.openedUrls.push(url);
    },
  };

  /** The web page of another site that was last shown on top of the app. */
  webPage?: WebPageProps;

  readonly WebPage: WebPage = (page) => {
    this.webPage = page;
    return null;
  };

  /** The prefixes of all links that other apps on the phone can open. */
  readonly linksOfOtherApps = new Set<string>();

  readonly locationQuery: LocationQuery = {
    canOpen: async (link) => [...this.linksOfOtherApps].some((start) => link.startsWith(start)),
  };

  readonly sharing: Sharing = {
    shareFile: async (_fileName, content) => {
      this.sharedTexts.push(content);
      return success();
    },
    shareMessage: async (message) => {
      this.sharedTexts.push(message);
    },
  };

  readonly alert: Alert = {
    alert: (title) => {
      this.alerts.push(title);
    },
  };

  readonly updates: AppUpdates = {
    isUpdateNeeded: async () => false,
    start: async () => {},
  };
  readonly installReferrer = { getInstallReferrer: async () => "utm_source=google-play" };
  readonly manualTestHelper: ManualTestHelper = { nativeCrash: () => {} };

  /** Whether the user allows the app to use the camera. */
  cameraPermission: DevicePermission = { status: PermissionStatus.GRANTED, canAskAgain: true };
  readonly camera: Camera = {
    getCameraPermissionsAsync: async () => this.cameraPermission,
    requestCameraPermissionsAsync: async () => this.cameraPermission,
    QrCameraComponent: () => null,
    DocCameraComponent: () => null,
  };
  readonly haptics: Haptics = { impact: async () => {}, notification: async () => {} };

  private _askGoogle(): GoogleAnswer {
    return { type: this.identity === undefined ? "cancelled" : "success", idToken: this.identity };
  }
}

export class TestKeyValueStore implements PreferenceStore {
  readonly texts = new Map<string, string>();
  /** While this error is set, every operation fails with it. */
  failure?: ErrorObject;

  async get(key: string): Promise<Either<string | undefined>> {
    return this.failure ? error(this.failure) : success(this.texts.get(key));
  }

  async set(key: string, text: string): Promise<Either> {
    return this._change(() => this.texts.set(key, text));
  }

  async delete(key: string): Promise<Either> {
    return this._change(() => this.texts.delete(key));
  }

  async getAll(): Promise<Either<Record<string, string>>> {
    return this.failure ? error(this.failure) : success(Object.fromEntries(this.texts));
  }

  async clear(): Promise<Either> {
    return this._change(() => this.texts.clear());
  }

  private _change(change: () => void): Either {
    if (this.failure) {
      return error(this.failure);
    }
    change();
    return success();
  }
}
