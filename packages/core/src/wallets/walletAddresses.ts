import type { WalletAddress } from "api";
import { fromISODateString } from "common";

/** The address that a receive screen starts with. With `strict` it never lies on another network. */
export function getDefaultAddressInfo(
  addresses: readonly WalletAddress[],
  network: string,
  type?: string,
  strict = false,
): WalletAddress | undefined {
  const oldestFirst = [...addresses].sort((a, b) => getSecond(a) - getSecond(b));
  const onNetwork = oldestFirst.filter((address) => address.network === network);
  if (onNetwork.length === 0) {
    return strict ? undefined : oldestFirst.at(-1);
  }
  const ofType = type === undefined ? [] : onNetwork.filter((address) => address.type === type);
  return ofType.at(-1) ?? onNetwork.at(-1);
}

export function getLastCreatedAddressInfo(
  addresses: readonly WalletAddress[],
  network?: string,
  type?: string,
): WalletAddress | undefined {
  let newest: WalletAddress | undefined;
  for (const address of addresses) {
    if (
      (network === undefined || address.network === network) &&
      (type === undefined || address.type === type) &&
      (!newest || fromISODateString(address.created_at) > fromISODateString(newest.created_at))
    ) {
      newest = address;
    }
  }
  return newest;
}

function getSecond({ created_at }: WalletAddress): number {
  return Math.floor(fromISODateString(created_at) / 1000);
}
