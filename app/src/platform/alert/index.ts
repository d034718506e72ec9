/*
 * Passes its arguments on unchanged to React Native, which shows a native dialog.
 */
import type { Alert } from "core";
import { Alert as NativeAlert } from "react-native";

export class AlertImpl implements Alert {
  alert(...args: Parameters<Alert["alert"]>): void {
    NativeAlert.alert(...args);
  }
}
