/*
 * Shows alerts as an HTML dialog and runs the pressed button's handler after the dialog has
 * closed.
 */
import type { Alert, AlertButton } from "core";
import { showDialog } from "../browser/showDialog";

export class AlertImpl implements Alert {
  async alert(title: string, message = "", buttons: AlertButton[] = [{ text: "OK" }]): Promise<void> {
    const pressed = await showDialog(
      title,
      message,
      buttons.map(({ text }) => text),
    );
    // Compares with `undefined`, because 0 is the index of the first button.
    if (pressed !== undefined) {
      buttons[pressed]?.onPress?.();
    }
  }
}
