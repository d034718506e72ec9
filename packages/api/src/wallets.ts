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
  name: string; // display name of the network
  description: string; // the user's comment, may be ""
  created_at: IsoTime; // the newest address is the default one
}
export interface PayLink {
  id: Id;
  code: string;
  address: string;
  currency: string;
  amount: DecimalText;
} // "0" = no fixed amount
