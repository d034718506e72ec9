import { CRYPTO_CODE_TO_PROTOCOL_MAP, NETWORKS_OF_PROTOCOLS, PathImpl } from "common";

export interface PaymentReceipt {
  /** The code of the currency. */
  code?: string;
  address?: string;
  amount?: string;
  comment?: string;
  network?: string;
}

/** Returns a link to the same payment, such as "bitcoin:1Abc?amount=0.1". */
export function translateReceiptToUri({
  code,
  address = "",
  amount,
  comment,
  network,
}: PaymentReceipt): string {
  const protocol = code && CRYPTO_CODE_TO_PROTOCOL_MAP[code];
  const query = new PathImpl([], {
    // Without a protocol, the amount would be read in the coin that usually has this kind of address.
    amount: (protocol && amount) || undefined,
    text: comment,
    net: protocol && network !== NETWORKS_OF_PROTOCOLS[protocol] ? (network ?? "") : undefined,
  });
  return `${protocol ? `${protocol}:` : ""}${address}${query}`;
}
