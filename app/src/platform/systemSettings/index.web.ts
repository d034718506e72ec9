/*
 * Shows a dialog in place of settings, which a web page can't open.
 */
import { showDialog } from "../browser/showDialog";

export function openSettings(): void {
  void showDialog("App settings", "On a phone, this opens the settings of the app.", ["Close"]);
}

export function openSystemSettings(): void {
  void showDialog("Settings", "On a phone, this opens the system settings.", ["Close"]);
}
