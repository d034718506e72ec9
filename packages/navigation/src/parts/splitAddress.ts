const EMPHASIZED = 5;

/** The ends of an address, by which people compare it, and what lies between them. */
export function splitAddress(address: string): [start: string, middle: string, end: string] {
  const half = Math.floor(address.length / 2) + EMPHASIZED;
  const endsAt = Math.max(half, address.length - EMPHASIZED);
  return [address.slice(0, EMPHASIZED), address.slice(EMPHASIZED, endsAt), address.slice(endsAt)];
}
