import { addPrefixForAddress } from "common";

/** What other wallets read from the code: a payment link, where it says the right thing, else the address alone. */
export function getQrText(address: string, currency?: string, network = ""): string {
  // A link of this currency stands for the token on Ethereum.
  const isLinkRight = currency !== "USDT" || network.includes("ethereum");
  return (currency && isLinkRight && addPrefixForAddress(currency, address)) || address;
}
