/*
 * Opens the app's or the system's settings without waiting for the result.
 */
import { startActivityAsync } from "expo-intent-launcher";
import { Linking } from "react-native";

export function openSettings(): void {
  void Linking.openSettings();
}

export function openSystemSettings(): void {
  void startActivityAsync("android.settings.SETTINGS");
}
