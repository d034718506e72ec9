/*
 * Translates the app's names for vibrations into those of `expo-haptics` and plays them.
 */
import { wrap } from "common";
import type { Haptics } from "core";
import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from "expo-haptics";

/**
 * The keys of both maps are also the parameter types of the methods below, so a name without an
 * entry here doesn't compile.
 */
const STYLES = { light: ImpactFeedbackStyle.Light, medium: ImpactFeedbackStyle.Medium };
const TYPES = { success: NotificationFeedbackType.Success, error: NotificationFeedbackType.Error };

/** Ignores errors, because it doesn't matter if a phone can't vibrate. */
export class HapticsImpl implements Haptics {
  async impact(style: keyof typeof STYLES): Promise<void> {
    await wrap(() => impactAsync(STYLES[style]));
  }

  async notification(type: keyof typeof TYPES): Promise<void> {
    await wrap(() => notificationAsync(TYPES[type]));
  }
}
