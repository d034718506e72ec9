import type { DevicePermission } from "common";
import type { Camera, DocCameraHandle } from "core";
import { CameraView, Camera as ExpoCamera, type PermissionResponse } from "expo-camera";
import { useImperativeHandle, useRef } from "react";
import { StyleSheet } from "react-native";

/** Reduces the JPEG quality of photographed documents, so that their files aren't too large to send. */
const QUALITY = 0.8;

export class CommonCameraImpl implements Camera {
  async getCameraPermissionsAsync(): Promise<DevicePermission> {
    return toPermission(await ExpoCamera.getCameraPermissionsAsync());
  }

  async requestCameraPermissionsAsync(): Promise<DevicePermission> {
    return toPermission(await ExpoCamera.requestCameraPermissionsAsync());
  }

  readonly QrCameraComponent: Camera["QrCameraComponent"] = ({ onBarCodeScanned }) => (
    <CameraView
      facing="back"
      ratio="16:9"
      barcodeScannerSettings={{ barcodeTypes: ["qr"] }}
      // On Android, `data` is formatted for display and may lack a part of the QR code's content.
      onBarcodeScanned={({ data, raw }) => onBarCodeScanned(raw ?? data)}
      style={StyleSheet.absoluteFill}
    />
  );

  readonly DocCameraComponent: Camera["DocCameraComponent"] = ({ ref, onReady }) => {
    const view = useRef<CameraView>(null);
    useImperativeHandle(
      ref,
      (): DocCameraHandle => ({
        takePictureAsync: async () => view.current?.takePictureAsync({ quality: QUALITY }),
      }),
      [],
    );
    return (
      <CameraView
        ref={view}
        facing="back"
        ratio="16:9"
        style={StyleSheet.absoluteFill}
        onCameraReady={onReady}
      />
    );
  };
}

function toPermission({ status, canAskAgain }: PermissionResponse): DevicePermission {
  return { status: `${status}`, canAskAgain };
}
