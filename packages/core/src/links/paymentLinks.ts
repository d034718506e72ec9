import { CRYPTO_CODE_TO_PROTOCOL_MAP, NETWORKS_OF_PROTOCOLS, PathImpl } from "common";

export interface PaymentReceipt {
  /** The currency code, such as "BTC". */
  code?: string;
  address?: string;
  amount?: string;
  comment?: string;
  network?: string;
}

/**
 * Returns a payment link for the scan history, such as "bitcoin:1Abc?amount=0.1". `AddressParserImpl` reads these links.
 */
export function translateReceiptToUri({
  code,
  address = "",
  amount,
  comment,
  network,
}: PaymentReceipt): string {
  const protocol = code && CRYPTO_CODE_TO_PROTOCOL_MAP[code];
  const query = new PathImpl([], {
    // Leave out the amount if there is no protocol. Otherwise, the app could later use the amount with the wrong
    // currency, because it has to guess the currency from the address.
    amount: (protocol && amount) || undefined,
    text: comment,
    net: protocol && network !== NETWORKS_OF_PROTOCOLS[protocol] ? (network ?? "") : undefined,
  });
  return `${protocol ? `${protocol}:` : ""}${address}${query}`;
}
