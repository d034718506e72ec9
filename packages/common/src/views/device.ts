import { Linking } from "react-native";
import { type Device, device, wrap } from "../basics";

export class FileSystemFactoryImpl {
  // biome-ignore lint/complexity/noUselessConstructor: all services are created with the root.
  constructor(_root: unknown) {}

  create(): Device["files"] {
    return device.files;
  }
}

export const Target = { Blank: "blank" } as const;
export type Target = (typeof Target)[keyof typeof Target];

/** Opens an external link. On phones, this rejects if no app can open it. */
export async function openLink(url: string, _target: Target): Promise<void> {
  await Linking.openURL(url);
}

/** Opens the app's page in the system settings. */
export function openPlatformSettings(): void {
  void wrap(() => device.openSettings());
}

/** Opens the main page of the system settings, where users can add a fingerprint or face. */
export function openSystemSettings(): void {
  void wrap(() => device.openSystemSettings());
}
