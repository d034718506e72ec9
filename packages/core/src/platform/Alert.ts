/**
 * Describes the operating system's dialogs and their buttons, whose style and callback are
 * optional.
 */
export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?(): void;
}

/** Dialogs of the operating system. */
export interface Alert {
  alert(title: string, message?: string, buttons?: AlertButton[], options?: { cancelable?: boolean }): void;
}
