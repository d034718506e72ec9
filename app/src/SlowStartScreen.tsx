import { useEffect } from "react";
import { SlowStart } from "ui";
import { hideBootSplash } from "./platform/bootSplash";

/**
 * Appears if the app takes a while to start. It replaces the system's splash screen, which has no progress indicator.
 */
export function SlowStartScreen() {
  useEffect(() => void hideBootSplash(), []);
  return <SlowStart />;
}
