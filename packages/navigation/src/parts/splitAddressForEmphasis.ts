const EMPHASIZED = 5;

/**
 * Splits a wallet address into its start, middle and end, so that views can emphasize the start and the end. Most
 * people only compare these two parts.
 */
export function splitAddressForEmphasis(address: string): [start: string, middle: string, end: string] {
  const half = Math.floor(address.length / 2) + EMPHASIZED;
  const endsAt = Math.max(half, address.length - EMPHASIZED);
  return [address.slice(0, EMPHASIZED), address.slice(EMPHASIZED, endsAt), address.slice(endsAt)];
}
