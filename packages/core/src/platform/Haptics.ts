/** Short vibrations, for example when the user taps a key of the PIN pad or enters a wrong PIN. */
export interface Haptics {
  impact(style: "light" | "medium"): Promise<void>;
  notification(type: "success" | "error"): Promise<void>;
}
