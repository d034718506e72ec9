import type { Disposer } from "./disposers";

/** What the user chose. Not every system tells all of it. */
export interface PickedFile {
  uri: string;
  name?: string;
  mimeType?: string;
  /** In bytes. */
  size?: number;
}

/** What the plain code needs of the phone or the browser. */
export interface Device {
  storage: { get(key: string): Promise<string | undefined>; set(key: string, value: string): Promise<void> };
  files: {
    cacheDirectory: string;
    documentDirectory: string;
    save(content: string, fileName: string, mimeType: string): Promise<void>;
    readBase64(uri: string): Promise<string>;
    /** In bytes, 0 when there is no such file. */
    getSize(uri: string): Promise<number>;
    /** For copies that the app was given. What the user chose himself stays. */
    delete(uri: string): void;
  };
  /** The system's own windows. They give nothing when the user goes back. */
  picker: {
    pickFile(mimeTypes: readonly string[]): Promise<PickedFile | undefined>;
    pickPhoto(): Promise<PickedFile | undefined>;
    /** What some systems ask the user before they show him his photos. */
    requestPhotoPermission(): Promise<DevicePermission>;
  };
  clipboard: {
    read(): Promise<string>;
    write(text: string, options?: { sensitive?: boolean }): Promise<boolean>;
  };
  locales(): { languageCode?: string; languageTag: string }[];
  /** In the browser: the Escape key. */
  onHardwareBack(handler: () => boolean): Disposer;
  /** From now on the browser's back button leads to none of the pages so far. */
  forgetPages(): void;
  randomBytes(count: number): Uint8Array;
  /** Opens the app's page in the system settings. */
  openSettings(): void;
  /** Opens the system settings themselves, where a finger or a face is added. */
  openSystemSettings(): void;
}

const memory = new Map<string, string>();

/** Stands in for what was not provided, so that this code also runs in Node. */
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
  onHardwareBack: () => () => {},
  forgetPages: () => {},
  randomBytes: (count) => crypto.getRandomValues(new Uint8Array(count)),
  openSettings: () => {},
  openSystemSettings: () => {},
};

/** Called once, by the first import of the app's entry files. */
export function provideDevice(provided: Partial<Device>): void {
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
  /** Otherwise only the settings of the system help. */
  canAskAgain: boolean;
}
