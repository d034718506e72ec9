import type { Disposer } from "./disposers";

/** A file that the user has picked. Some systems don't report its name, type or size. */
export interface PickedFile {
  uri: string;
  name?: string;
  mimeType?: string;
  /** In bytes. */
  size?: number;
}

/** Features of the phone or browser, for platform-independent code. */
export interface Device {
  storage: { get(key: string): Promise<string | undefined>; set(key: string, value: string): Promise<void> };
  files: {
    cacheDirectory: string;
    documentDirectory: string;
    save(content: string, fileName: string, mimeType: string): Promise<void>;
    readBase64(uri: string): Promise<string>;
    /** In bytes, or 0 if the size is unknown. */
    getSize(uri: string): Promise<number>;
    /** Deletes a file that belongs to the app, such as its copy of a picked photo. The user's own files stay. */
    delete(uri: string): void;
  };
  /** The system's file and photo pickers. They resolve with `undefined` if the user cancels. */
  picker: {
    pickFile(mimeTypes: readonly string[]): Promise<PickedFile | undefined>;
    pickPhoto(): Promise<PickedFile | undefined>;
    /** Call this before `pickPhoto`, because some systems require permission to show the user's photos. */
    requestPhotoPermission(): Promise<DevicePermission>;
  };
  clipboard: {
    read(): Promise<string>;
    write(text: string, options?: { sensitive?: boolean }): Promise<boolean>;
  };
  locales(): { languageCode?: string; languageTag: string }[];
  /** Listens to the back button of the phone, or to the Escape key in a browser. */
  listenToBackButton(handler: () => boolean): Disposer;
  /** Keeps the browser's back button from returning to the pages visited so far. */
  redirectBrowserHistoryToStart(): void;
  randomBytes(count: number): Uint8Array;
  /** Opens the app's page in the system settings. */
  openSettings(): void;
  /** Opens the main page of the system settings, where users can add a fingerprint or face. */
  openSystemSettings(): void;
}

const memory = new Map<string, string>();

/** Defaults for everything that the platform hasn't provided, so that this code also runs in Node. */
export const device: Device = {
  storage: {
    get: async (key) => memory.get(key),
    set: async (key, value) => {
      memory.set(key, value);
    },
  },
  files: {
    cacheDirectory: "",
    documentDirectory: "",
    save: async () => {
      throw new Error("This device cannot save files");
    },
    readBase64: async () => {
      throw new Error("This device cannot read files");
    },
    getSize: async () => 0,
    delete: () => {},
  },
  picker: {
    pickFile: async () => undefined,
    pickPhoto: async () => undefined,
    requestPhotoPermission: async () => ({ status: PermissionStatus.GRANTED, canAskAgain: true }),
  },
  clipboard: { read: async () => "", write: async () => false },
  locales: () => [],
  listenToBackButton: () => () => {},
  redirectBrowserHistoryToStart: () => {},
  randomBytes: (count) => crypto.getRandomValues(new Uint8Array(count)),
  openSettings: () => {},
  openSystemSettings: () => {},
};

/** Replaces the defaults above with the given features. The app calls this while its entry file is being loaded. */
export function provideDeviceFeatures(provided: Partial<Device>): void {
  Object.assign(device, provided);
}

export const PermissionStatus = {
  GRANTED: "granted",
  DENIED: "denied",
  UNDETERMINED: "undetermined",
} as const;
export type PermissionStatus = (typeof PermissionStatus)[keyof typeof PermissionStatus];

export interface DevicePermission {
  status: PermissionStatus;
  /** If false, the user can only grant the permission in the system settings. */
  canAskAgain: boolean;
}
