/** Milliseconds between the presses of a double one. */
export const LONGEST_DOUBLE_PRESS = 500;
/** Points. */
const LONGEST_SLIP = 20;

let latestTouch = 0;

/** For the view around all others: a touch counts also where nothing can be pressed yet. */
export function noteTouch(): void {
  latestTouch = Date.now();
}

export function wasJustTouched(): boolean {
  return Date.now() - latestTouch < LONGEST_DOUBLE_PRESS;
}

interface Place {
  x: number;
  y: number;
}

let latest: Place & { target: unknown; at: number } = { target: undefined, at: 0, x: 0, y: 0 };

/**
 * Whether a press is the second of a double one that meant what stood there before. A new screen or row has taken its
 * place meanwhile, and nobody has read that yet.
 */
export function isMeantForAnother(target: unknown, { x, y }: Place): boolean {
  const now = Date.now();
  const isSamePlace = Math.hypot(x - latest.x, y - latest.y) < LONGEST_SLIP;
  // Keys and screen readers press nowhere.
  const isPlaced = x !== 0 || y !== 0;
  if (isPlaced && isSamePlace && target !== latest.target && now - latest.at < LONGEST_DOUBLE_PRESS) {
    return true;
  }
  latest = { target, at: now, x, y };
  return false;
}
