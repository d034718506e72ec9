import { showDialog } from "../browser/showDialog";

export function openSettings(): void {
  void showDialog("App settings", "On a phone the settings of the app open here.", ["Close"]);
}

export function openSystemSettings(): void {
  void showDialog("Settings", "On a phone its settings open here.", ["Close"]);
}
