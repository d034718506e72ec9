import type { CryptoCurrency, Wallet, WalletAddress } from "api";
import { CRYPTO_CODE_TO_PROTOCOL_MAP } from "./cryptoUri";

/** Returns a payment link for the address, or "" if the currency has no scheme. */
export function addPrefixForAddress(code: string, address: string): string {
  const protocol = CRYPTO_CODE_TO_PROTOCOL_MAP[code];
  return protocol ? `${protocol}:${address}` : "";
}

/** Shortens a long address to its two ends, such as "0x12345...abcdef". */
export function shortenWalletAddress(address: string, length = 16): string {
  if (address.length <= length) {
    return address;
  }
  const kept = Math.max(length - 3, 0);
  const end = Math.floor(kept / 2);
  return `${address.slice(0, kept - end)}...${address.slice(address.length - end)}`;
}

/** Returns the wallet's newest address on the currency's default network, regardless of the payment's direction. */
export function getDefaultAddressInfoForWallet(
  { addresses }: Wallet,
  { options }: CryptoCurrency,
  _direction: "in" | "out",
): WalletAddress | undefined {
  return addresses
    .filter(({ network }) => network === options.default_network)
    .reduce<WalletAddress | undefined>(
      (newest, address) => (newest && newest.created_at >= address.created_at ? newest : address),
      undefined,
    );
}
