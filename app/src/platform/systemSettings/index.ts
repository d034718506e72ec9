import { Linking } from "react-native";

export function openSettings(): void {
  void Linking.openSettings();
}
