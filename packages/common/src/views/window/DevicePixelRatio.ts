/*
 * Asks React Native for the pixel ratio on each call.
 */
import { PixelRatio } from "react-native";

export class DevicePixelRatioImpl {
  get(): number {
    return PixelRatio.get();
  }
}
