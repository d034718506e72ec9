import { CRYPTO_CODE_TO_PROTOCOL_MAP, NETWORKS_OF_PROTOCOLS, PathImpl } from "common";

export interface PaymentReceipt {
  /** The currency. */
  code?: string;
  address?: string;
  amount?: string;
  comment?: string;
  network?: string;
}

/** A link that leads back to the same payment: "bitcoin:1Abc?amount=0.1". */
export function translateReceiptToUri({
  code,
  address = "",
  amount,
  comment,
  network,
}: PaymentReceipt): string {
  const protocol = code && CRYPTO_CODE_TO_PROTOCOL_MAP[code];
  const query = new PathImpl([], {
    // Without a protocol it would be read as an amount of the coin that has such addresses.
    amount: (protocol && amount) || undefined,
    text: comment,
    net: protocol && network !== NETWORKS_OF_PROTOCOLS[protocol] ? (network ?? "") : undefined,
  });
  return `${protocol ? `${protocol}:` : ""}${address}${query}`;
}
