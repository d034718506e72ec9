import { addPrefixForAddress } from "common";

/** For each currency, the network that other wallets use when they open a payment link. */
const LINK_NETWORKS: Readonly<Record<string, string>> = {
  BTC: "bitcoin:main",
  ETH: "ethereum:main",
  USDT: "ethereum:main",
  MATIC: "polygon:main",
  TON: "ton:main",
  TRX: "tron:main",
};

/**
 * Returns the text of the QR code. This is a payment link if other wallets would use the right network for it, and
 * otherwise only the address.
 */
export function getQrText(address: string, currency: string, network: string): string {
  return LINK_NETWORKS[currency] === network ? addPrefixForAddress(currency, address) : address;
}
