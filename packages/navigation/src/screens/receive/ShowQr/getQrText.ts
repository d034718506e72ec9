import { addPrefixForAddress } from "common";

/** The network that other wallets use if a payment link names the currency. */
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
