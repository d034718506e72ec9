import type { Camera, CameraPermission } from "core";
import { CameraView, Camera as ExpoCamera, type PermissionResponse } from "expo-camera";
import { StyleSheet } from "react-native";

export class CommonCameraImpl implements Camera {
  async getCameraPermissionsAsync(): Promise<CameraPermission> {
    return toPermission(await ExpoCamera.getCameraPermissionsAsync());
  }

  async requestCameraPermissionsAsync(): Promise<CameraPermission> {
    return toPermission(await ExpoCamera.requestCameraPermissionsAsync());
  }

  readonly QrCameraComponent: Camera["QrCameraComponent"] = ({ onBarCodeScanned }) => (
    <CameraView
      facing="back"
      ratio="16:9"
      barcodeScannerSettings={{ barcodeTypes: ["qr"] }}
      onBarcodeScanned={({ data }) => onBarCodeScanned(data)}
      style={StyleSheet.absoluteFill}
    />
  );
}

function toPermission({ status, canAskAgain }: PermissionResponse): CameraPermission {
  return { status: `${status}`, canAskAgain };
}
