/** Short vibrations in response to a touch. */
export interface Haptics {
  impact(style: "light" | "medium"): Promise<void>;
  notification(type: "success" | "error"): Promise<void>;
}
