import { throttleLeading } from "common";
import { useState } from "react";

const PAUSE = 1200;

/** Runs the first press on any entry of a menu and drops those that come while its screen opens. */
export function usePressGuard(): (action: (() => void) | undefined) => void {
  const [guard] = useState(() => throttleLeading((action: (() => void) | undefined) => action?.(), PAUSE));
  return guard;
}
