import { useEffect } from "react";
import { LongStart } from "ui";
import { hideBootSplash } from "./platform/bootSplash";

/** Takes the place of the system's picture, which cannot move. */
export function SignOfLife() {
  useEffect(() => void hideBootSplash(), []);
  return <LongStart />;
}
