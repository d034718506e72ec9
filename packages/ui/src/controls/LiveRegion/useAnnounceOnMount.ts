import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/**
 * How long to wait before the announcement, in milliseconds. When a screen opens, screen readers read its title, which
 * would interrupt an earlier announcement.
 */
const DELAY = 500;

/** Makes screen readers announce the initial text of a view. On phones, a live region only announces later changes. */
export function useAnnounceOnMount(text: string | undefined): void {
  const [initialText] = useState(text);
  useEffect(() => {
    if (initialText !== undefined) {
      const timer = setTimeout(() => AccessibilityInfo.announceForAccessibility(initialText), DELAY);
      return () => clearTimeout(timer);
    }
  }, [initialText]);
}
