import { useEffect } from "react";
import { SlowStart } from "ui";
import { hideBootSplash } from "./platform/bootSplash";

/** Replaces the system's splash screen, which can't be animated. */
export function SlowStartScreen() {
  useEffect(() => void hideBootSplash(), []);
  return <SlowStart />;
}
