import { CRYPTO_CODE_TO_PROTOCOL_MAP } from "common";

export interface PaymentReceipt {
  /** The currency. */
  code?: string;
  address?: string;
  amount?: string;
}

/** A link that leads back to the same payment: "bitcoin:1Abc?amount=0.1". */
export function translateReceiptToUri({ code, address = "", amount }: PaymentReceipt): string {
  const protocol = code && CRYPTO_CODE_TO_PROTOCOL_MAP[code];
  return `${protocol ? `${protocol}:` : ""}${address}${amount ? `?amount=${amount}` : ""}`;
}
