import type { Account } from "./account";
import type { Advert } from "./adverts";
import type { Transaction } from "./transactions";
import type { Base64 } from "./values";
import type { Wallet } from "./wallets";

export type ServerEvent =
  | { type: "account_info"; data: Partial<Account> }
  /** The app ignores `data` and loads the wallets again. */
  | { type: "wallet_balance_update"; data?: unknown }
  /** If `data` isn't a transaction, the app only loads the transactions again. */
  | { type: "withdrawal_complete"; data?: Transaction }
  | { type: "wallet_create"; data: Wallet }
  | { type: "wallet_visibility_change"; data: Wallet }
  | { type: "push_advert"; data: Advert };

/** Notifications from the server to the app. The server never sends requests. */
export interface ServerNotifications {
  init: { server_public_key: Base64 };
  event: ServerEvent;
}
