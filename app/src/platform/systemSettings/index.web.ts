import { showDialog } from "../browser/showDialog";

export function openSettings(): void {
  void showDialog("Settings", "On a phone its settings open here.", ["Close"]);
}
