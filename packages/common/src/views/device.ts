import { Linking } from "react-native";
import { type Device, device, wrap } from "../basics";

export class FileSystemFactoryImpl {
  // biome-ignore lint/complexity/noUselessConstructor: the root builds all its members alike.
  constructor(_root: unknown) {}

  create(): Device["files"] {
    return device.files;
  }
}

export const Target = { Blank: "blank" } as const;
export type Target = (typeof Target)[keyof typeof Target];

/** Opens an outside address. Rejects when nothing can open it. */
export async function openLink(url: string, _target: Target): Promise<void> {
  await Linking.openURL(url);
}

/** Opens the app's page in the system settings. */
export function openPlatformSettings(): void {
  void wrap(() => device.openSettings());
}

/** Opens the system settings themselves, where a finger or a face is added. */
export function openSystemSettings(): void {
  void wrap(() => device.openSystemSettings());
}
