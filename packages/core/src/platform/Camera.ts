import type { PermissionStatus } from "common";
import type { ComponentType } from "react";

export interface CameraPermission {
  status: PermissionStatus;
  /** Otherwise only the settings of the system help. */
  canAskAgain: boolean;
}

/** The camera on the back of the phone. */
export interface Camera {
  getCameraPermissionsAsync(): Promise<CameraPermission>;
  requestCameraPermissionsAsync(): Promise<CameraPermission>;
  /** Fills its parent, and reads every QR code that it sees. */
  readonly QrCameraComponent: ComponentType<{ onBarCodeScanned: (text: string) => void }>;
}
