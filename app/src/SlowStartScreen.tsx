import { useEffect } from "react";
import { SlowStart } from "ui";
import { hideBootSplash } from "./platform/bootSplash";

/** Takes the place of the system's picture, which cannot move. */
export function SlowStartScreen() {
  useEffect(() => void hideBootSplash(), []);
  return <SlowStart />;
}
