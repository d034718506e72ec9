import { CRYPTO_CODE_TO_PROTOCOL_MAP, PathImpl } from "common";

export interface PaymentReceipt {
  /** The currency. */
  code?: string;
  address?: string;
  amount?: string;
  comment?: string;
}

/** A link that leads back to the same payment: "bitcoin:1Abc?amount=0.1". */
export function translateReceiptToUri({ code, address = "", amount, comment }: PaymentReceipt): string {
  const protocol = code && CRYPTO_CODE_TO_PROTOCOL_MAP[code];
  const query = new PathImpl([], { amount: amount || undefined, text: comment });
  return `${protocol ? `${protocol}:` : ""}${address}${query}`;
}
