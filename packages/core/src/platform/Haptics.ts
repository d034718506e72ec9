/** Short vibrations that answer a touch. */
export interface Haptics {
  impact(style: "light" | "medium"): Promise<void>;
  notification(type: "success" | "error"): Promise<void>;
}
