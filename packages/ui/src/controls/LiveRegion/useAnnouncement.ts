import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/**
 * How long to wait before the announcement, in milliseconds. When a screen opens, screen readers read its title, which
 * would interrupt an earlier announcement.
 */
const DELAY = 500;

/**
 * Makes screen readers announce a text that a view already has when it is mounted. On phones, a live region doesn't do
 * that.
 */
export function useAnnouncement(text: string | undefined): void {
  const [initialText] = useState(text);
  useEffect(() => {
    if (initialText !== undefined) {
      const timer = setTimeout(() => AccessibilityInfo.announceForAccessibility(initialText), DELAY);
      return () => clearTimeout(timer);
    }
  }, [initialText]);
}
