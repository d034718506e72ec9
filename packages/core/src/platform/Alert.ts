export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?(): void;
}

/** Dialogs that the system draws. */
export interface Alert {
  alert(title: string, message?: string, buttons?: AlertButton[], options?: { cancelable?: boolean }): void;
}
