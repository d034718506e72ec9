import type { DecimalText, Id, IsoTime, OpaqueId } from "./values";

export interface Wallet {
  id: Id;
  currency: string;
  total: DecimalText;
  is_visible: boolean;
  addresses: WalletAddress[];
}

export interface WalletAddress {
  address: string;
  network: string;
  type?: string;
  /** The name of the network. */
  name: string;
  /** The user's comment, or "". */
  description: string;
  /** If several addresses have the same network and type, the newest one is the default. */
  created_at: IsoTime;
}

/** A pay-me link, which asks other people for a payment. If the `amount` is "0", the payer decides how much to send. */
export interface PayLink {
  id: OpaqueId;
  code: string;
  address: string;
  currency: string;
  amount: DecimalText;
}
