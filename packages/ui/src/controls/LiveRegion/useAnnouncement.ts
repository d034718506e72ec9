import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/** Milliseconds. The title of a new screen comes first, and would cut it off. */
const DELAY = 500;

/** Says what a view brings along, as far as it has it from the start. On phones no live region speaks of that. */
export function useAnnouncement(text: string | undefined): void {
  const [initialText] = useState(text);
  useEffect(() => {
    if (initialText !== undefined) {
      const timer = setTimeout(() => AccessibilityInfo.announceForAccessibility(initialText), DELAY);
      return () => clearTimeout(timer);
    }
  }, [initialText]);
}
