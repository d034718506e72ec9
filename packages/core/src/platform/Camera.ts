import type { DevicePermission } from "common";
import type { ComponentType, Ref } from "react";

/** A picture as the camera leaves it among the app's files. */
export interface TakenPicture {
  uri: string;
}

export interface DocCameraHandle {
  /** Calls back once the picture is a file, and ends after that. Rejects when there is none. */
  takePictureAsync(options: { onPictureSaved: (picture: TakenPicture) => void }): Promise<void>;
}

/** The camera on the back of the phone. */
export interface Camera {
  getCameraPermissionsAsync(): Promise<DevicePermission>;
  requestCameraPermissionsAsync(): Promise<DevicePermission>;
  /** Fills its parent, and reads every QR code that it sees. */
  readonly QrCameraComponent: ComponentType<{ onBarCodeScanned: (text: string) => void }>;
  /** Fills its parent, and takes pictures. */
  readonly DocCameraComponent: ComponentType<{ ref?: Ref<DocCameraHandle> }>;
}
