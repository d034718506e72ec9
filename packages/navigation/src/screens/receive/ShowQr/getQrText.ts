import { addPrefixForAddress } from "common";

/**
 * Returns the text of the QR code. This is a payment link if other wallets would use the right network for it, and
 * otherwise only the address.
 */
export function getQrText(
  address: string,
  currency: string,
  network: string,
  isDefaultNetwork: boolean,
): string {
  // A payment link doesn't name the network, so other wallets have to assume one. For USDT they assume Ethereum, even
  // if the server has another default.
  const isAssumedByOtherWallets = currency === "USDT" ? network.includes("ethereum") : isDefaultNetwork;
  return (isAssumedByOtherWallets && addPrefixForAddress(currency, address)) || address;
}
