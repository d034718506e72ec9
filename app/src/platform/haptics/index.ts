import type { Haptics } from "core";
import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from "expo-haptics";

const STYLES = { light: ImpactFeedbackStyle.Light, medium: ImpactFeedbackStyle.Medium };
const TYPES = { success: NotificationFeedbackType.Success, error: NotificationFeedbackType.Error };

export class HapticsImpl implements Haptics {
  impact(style: keyof typeof STYLES): Promise<void> {
    return impactAsync(STYLES[style]);
  }

  notification(type: keyof typeof TYPES): Promise<void> {
    return notificationAsync(TYPES[type]);
  }
}
