import type { DecimalText, Id, IsoTime } from "./values";

export interface Wallet {
  id: Id;
  currency: string;
  total: DecimalText;
  is_visible: boolean;
  addresses: WalletAddress[];
}

/** Only an empty wallet can be hidden: what comes into one brings it back. */
export function isWalletShown({ is_visible, total }: Pick<Wallet, "is_visible" | "total">): boolean {
  return is_visible || Number(total) !== 0;
}

export interface WalletAddress {
  address: string;
  network: string;
  type?: string;
  /** Of the network. */
  name: string;
  /** The user's comment, or "". */
  description: string;
  /** The newest address is the default one. */
  created_at: IsoTime;
}

/** Asks for money. An `amount` of "0" leaves it to the payer how much. */
export interface PayLink {
  id: Id;
  code: string;
  address: string;
  currency: string;
  amount: DecimalText;
}
