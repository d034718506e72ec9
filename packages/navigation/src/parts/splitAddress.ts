const EMPHASIZED = 5;

/** Splits an address into its start, middle and end. People compare addresses by their two ends. */
export function splitAddress(address: string): [start: string, middle: string, end: string] {
  const half = Math.floor(address.length / 2) + EMPHASIZED;
  const endsAt = Math.max(half, address.length - EMPHASIZED);
  return [address.slice(0, EMPHASIZED), address.slice(EMPHASIZED, endsAt), address.slice(endsAt)];
}
