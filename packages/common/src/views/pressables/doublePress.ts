/** Milliseconds. Two presses within this time are a double press. */
const DOUBLE_PRESS_INTERVAL = 500;
/** In points. Two presses that are further apart are not a double press. */
const DOUBLE_PRESS_DISTANCE = 20;

interface Place {
  x: number;
  y: number;
}

let latest: Place & { target: unknown; at: number } = { target: undefined, at: 0, x: 0, y: 0 };

/**
 * Whether the user has pressed this control by accident. This happens if they press the same place twice, but a new
 * screen or row appears there after the first press, before they can read it. Returns `true` until they stop pressing
 * for a moment.
 */
export function isAccidentalDoublePress(target: unknown, { x, y }: Place): boolean {
  const now = Date.now();
  const isSamePlace = Math.hypot(x - latest.x, y - latest.y) < DOUBLE_PRESS_DISTANCE;
  // Presses by keyboard or screen reader have no position.
  const isPlaced = x !== 0 || y !== 0;
  if (isPlaced && isSamePlace && target !== latest.target && now - latest.at < DOUBLE_PRESS_INTERVAL) {
    latest.at = now;
    return true;
  }
  latest = { target, at: now, x, y };
  return false;
}
