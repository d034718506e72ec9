import { addPrefixForAddress } from "common";

/** The network on which other wallets send what a payment link names. */
const LINK_NETWORKS: Readonly<Record<string, string>> = {
  BTC: "bitcoin:main",
  ETH: "ethereum:main",
  USDT: "ethereum:main",
  MATIC: "polygon:main",
  TON: "ton:main",
  TRX: "tron:main",
};

/** What other wallets read from the code: a payment link, where it says the right thing, else the address alone. */
export function getQrText(address: string, currency: string, network: string): string {
  return LINK_NETWORKS[currency] === network ? addPrefixForAddress(currency, address) : address;
}
