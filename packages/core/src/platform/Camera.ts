import type { DevicePermission } from "common";
import type { ComponentType, Ref } from "react";

/** A picture that the camera has saved as a file. */
export interface TakenPicture {
  uri: string;
}

export interface DocCameraHandle {
  /** Rejects if the camera can't take a picture. */
  takePictureAsync(): Promise<TakenPicture | undefined>;
}

/** The camera on the back of the phone. */
export interface Camera {
  getCameraPermissionsAsync(): Promise<DevicePermission>;
  requestCameraPermissionsAsync(): Promise<DevicePermission>;
  /** Fills its parent, and reports each QR code repeatedly for as long as the camera sees it. */
  readonly QrCameraComponent: ComponentType<{ onBarCodeScanned: (text: string) => void }>;
  /** Fills its parent. It can take pictures once it has called `onReady`. */
  readonly DocCameraComponent: ComponentType<{ ref?: Ref<DocCameraHandle>; onReady: () => void }>;
}
