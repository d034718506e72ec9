import type { DevicePermission } from "common";
import type { ComponentType, Ref } from "react";

/** A picture as the camera leaves it among the app's files. */
export interface TakenPicture {
  uri: string;
}

export interface DocCameraHandle {
  /** Ends when the picture is a file. Rejects when there is none. */
  takePictureAsync(): Promise<TakenPicture | undefined>;
}

/** The camera on the back of the phone. */
export interface Camera {
  getCameraPermissionsAsync(): Promise<DevicePermission>;
  requestCameraPermissionsAsync(): Promise<DevicePermission>;
  /** Fills its parent, and reads every QR code that it sees. */
  readonly QrCameraComponent: ComponentType<{ onBarCodeScanned: (text: string) => void }>;
  /** Fills its parent, and takes pictures as soon as it is ready. */
  readonly DocCameraComponent: ComponentType<{ ref?: Ref<DocCameraHandle>; onReady: () => void }>;
}
