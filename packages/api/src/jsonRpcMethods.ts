/*
 * Maps the name of each socket method to the types of its parameters and result. Generic code
 * takes a method name as the type `M` and looks up both types through `JsonRpcParams` and
 * `JsonRpcResult`, so changing an entry changes what the compiler accepts wherever that method is
 * called. Nothing here exists at run time, so an answer that doesn't match its type goes
 * unnoticed. Some operations take several calls, in which the result of one provides a parameter
 * of the next.
 */
import type { Account } from "./account";
import type { Advert, BlockchainNetwork } from "./adverts";
import type { CryptoCurrency, FiatCurrency, Rate, RateHistoryPeriod, RatePoint } from "./currencies";
import type { WalletLimit } from "./limits";
import type { LogItem, LogSettings } from "./notificationFeed";
import type { IpInfo, IpType, SessionRecord } from "./sessions";
import type { Transaction, TransactionType } from "./transactions";
import type {
  BiometricFlags,
  Protected,
  TotpActionType,
  TwoFaProof,
  TwoFaProviderKind,
  TwoFaSettings,
} from "./twoFactor";
import type { Base64, DecimalText, Id, IsoTime, OpaqueId, OpaqueTime } from "./values";
import type { AccountData, AccountDataValue, AccountDocument, DocumentType } from "./verification";
import type { PayLink, Wallet } from "./wallets";

/** For methods without parameters or without a result. Sent as `{}`. */
export type Empty = Record<never, never>;

/** Every call that the app makes over the socket. */
export interface JsonRpcMethods {
  // Account
  "accounts.auth": { params: { token: string }; result: Account };
  "accounts.update": {
    /**
     * Only these five fields can be changed this way, and a call can contain just one of them. The
     * result is the whole account.
     */
    params: Partial<Pick<Account, "name" | "user_id" | "base_fiat" | "base_crypto" | "tags">>;
    result: Account;
  };
  "accounts.delete": { params: Protected<Empty>; result: Empty };
  "accounts.advert_code": { params: Empty; result: { advert_code: string } };
  "accounts.register_fcm": { params: { token: string; version: number }; result: Empty };
  "accounts.telegram.link": { params: { auth_result: string }; result: Empty };

  // PIN, biometrics, two-factor
  "accounts.pin.validate": {
    params: { pin: string };
    /**
     * A wrong PIN can come back as a normal result, so callers have to check `is_valid` and not
     * just whether the call succeeded.
     */
    result: { is_valid: boolean; details: { next_allowed_attempt: IsoTime | null } };
  };
  "accounts.pin.set": { params: { old_pin: string; pin: string }; result: Empty };
  "accounts.biometrics.sign_in.add": { params: { pin: string; public_key: string }; result: BiometricFlags };
  "accounts.biometrics.2fa.add": {
    /**
     * Adding this key takes a two-factor code, whereas adding the key for signing in takes the
     * PIN.
     */
    params: { code_2fa: string; utc_2fa: IsoTime; public_key: string };
    result: BiometricFlags;
  };
  "accounts.biometrics.delete": {
    /**
     * A list, so one call can delete both keys. The result has the same type as when a key is
     * added.
     */
    params: { public_key_types: ("sign_in" | "2fa")[] };
    result: BiometricFlags;
  };
  "accounts.biometry.get_action_payload": {
    params: { action: string };
    result: { payload: Base64; server_signature: Base64 };
  };
  "accounts.totp.set": {
    params: { code: string; utc_2fa: IsoTime; channel?: TwoFaProviderKind; secret?: string };
    result: Empty;
  };
  "accounts.totp.delete": { params: Protected<Empty>; result: Empty };
  /**
   * Adds or removes providers that can send codes. During the setup of Telegram, the app calls this before two-factor
   * authentication is on.
   */
  "accounts.totp.channels.set": {
    params: { add_to_channels: TwoFaProviderKind[] } | { delete_from_channels: TwoFaProviderKind[] };
    result: Empty;
  };
  "accounts.totp.channels.send_code": {
    /**
     * The result reports errors for each channel separately, so a call can succeed although a
     * channel has failed. Callers have to look at every message.
     */
    params: { secret?: string; check_throttle?: boolean };
    /** `interval` is the number of seconds until another code can be sent. */
    result: { messages: { channel: TwoFaProviderKind; error?: { code: string } }[]; interval: number };
  };
  "accounts.totp.settings.get": { params: Empty; result: TwoFaSettings };
  "accounts.totp.settings.set": {
    /**
     * Both lists are required. To change only one of them, send the other as an empty list.
     */
    params: Protected<{ included: TotpActionType[]; excluded: TotpActionType[] }>;
    result: Empty;
  };

  // Identity verification
  "accounts.data.get.list": { params: Empty; result: { items: AccountData[] } };
  "accounts.data.create": { params: AccountDataValue; result: AccountData };
  "accounts.data.update": {
    /**
     * Either new data for an existing record or a change of its status. The only status that the
     * app can set is "on_review".
     */
    params: ({ id: OpaqueId } & AccountDataValue) | { id: OpaqueId; status: "on_review" };
    result: AccountData;
  };
  "accounts.documents.get.list": { params: Empty; result: { items: AccountDocument[] } };
  "accounts.documents.upload": {
    /**
     * The file travels as text within the JSON message. Base64 makes it about a third larger, so a
     * file of 3 MB takes about 4 MB.
     */
    params: { filedata: Base64; document_type: DocumentType; filename?: string };
    result: AccountDocument;
  };
  "accounts.documents.update": {
    /**
     * Either removes files from a document or submits the document, with the same status value as
     * for `accounts.data.update`.
     */
    params: { id: OpaqueId; delete_files: string[] } | { id: OpaqueId; status: "on_review" };
    result: AccountDocument;
  };
  "accounts.documents.types": { params: Empty; result: { items: DocumentType[] } };

  // Sessions and IP lists
  "sessions.list": { params: undefined; result: SessionRecord[] };
  "sessions.delete": { params: { session_id?: OpaqueId }; result: Empty };
  "sessions.history.pagination": {
    /**
     * Pages continue from a timestamp rather than a row number, so new sessions at the top don't
     * shift the next page. The first request can leave out `last_ts`.
     */
    params: { limit: number; last_ts?: OpaqueTime };
    result: { items: SessionRecord[]; total: number };
  };
  "accounts.ip_settings.get": { params: Empty; result: { white_ips: IpInfo[]; black_ips: IpInfo[] } };
  "accounts.ip_settings.add": {
    params: Protected<{ ip: string; name: string; type: IpType }>;
    result: Empty;
  };
  "accounts.ip_settings.update": {
    /**
     * Needs all fields of the entry, even those that stay the same.
     */
    params: Protected<{ id: OpaqueId; ip: string; name: string; type: IpType }>;
    result: Empty;
  };
  "accounts.ip_settings.delete": { params: Protected<{ id: OpaqueId }>; result: Empty };
  "accounts.ip_settings.clear": { params: Protected<{ type: "white" }>; result: Empty };

  // Currencies and rates
  "currencies.crypto.list": { params: Empty; result: CryptoCurrency[] };
  "currencies.fiat.list": { params: Empty; result: FiatCurrency[] };
  "currencies.rates.get": { params: { pairs: { from: string; to: string }[] }; result: { items: Rate[] } };
  "currencies.rates.history": {
    /**
     * One request covers several currencies, but only one fiat currency and period. Each item in
     * the result names its currency, so match the items by `currency` and not by their position.
     */
    params: { currencies: string[]; fiat: string; period: RateHistoryPeriod };
    result: { items: { currency: string; points: RatePoint[] }[] };
  };

  // Wallets and addresses
  "wallets.list": { params: Empty; result: Wallet[] };
  "wallets.create": { params: { currency: string; name: string }; result: { wallet: Wallet } };
  "wallets.update": { params: { wallet_id: Id; is_visible: boolean }; result: { wallet?: Wallet } };
  "wallets.balance_history": { params: Empty; result: { items: { amount: number; timestamp: IsoTime }[] } };
  "wallets.addresses.create": {
    /**
     * Returns the whole wallet and not just the new address, as updating an address does too.
     */
    params: { wallet_id: Id; network: string; type?: string };
    result: { wallet: Wallet };
  };
  "wallets.addresses.update": {
    /**
     * An address has no separate id here. The wallet and the text of the address identify it
     * together.
     */
    params: { wallet_id: Id; address: string; description: string };
    result: { wallet: Wallet };
  };
  "wallets.addresses.validate": {
    /**
     * An invalid address is a normal result with `is_valid` set to false. `network` can be left
     * out if it isn't known yet.
     */
    params: { address: string; currency: string; network?: string };
    result: { is_valid: boolean };
  };
  "wallets.deposit.create_link": {
    params: { currency: string; provider: "moonpay"; address: string; network: string; amount?: DecimalText };
    result: { link: string };
  };
  "addresses.pay_links.get": { params: { currency: string; address: string }; result: { link?: PayLink } };
  "addresses.pay_links.create": {
    /**
     * Creating a link ties it to an address and a currency. The update below takes only the link's
     * id, so it can change the code and the amount but not where the money goes.
     */
    params: { code: string; address: string; currency: string; amount?: DecimalText };
    result: { link: PayLink };
  };
  "addresses.pay_links.update": {
    params: { id: OpaqueId; code: string; amount?: DecimalText };
    result: { link: PayLink };
  };
  "addresses.pay_links.code.generate": { params: Empty; result: { code: string } };

  // Transactions
  "wallets.transactions": {
    /**
     * All filters are optional. `last_ts` is an `IsoTime` here but an `OpaqueTime` in the history
     * of sessions, so the two aren't interchangeable.
     */
    params: {
      wallets_ids?: Id[];
      date_from?: IsoTime;
      date_to?: IsoTime;
      limit?: number;
      last_ts?: IsoTime;
      direction?: "to" | "from";
      types?: TransactionType[];
    };
    result: { items: Transaction[]; total: number };
  };
  "wallets.transactions.get": { params: { transaction_id: Id }; result: { transaction: Transaction } };
  "wallets.transactions.report_token.create": {
    /**
     * A report covers either some wallets up to a required end date or a single transaction. The
     * result is only a token, not the report.
     */
    params:
      | {
          wallets_ids: Id[];
          date_from?: string;
          date_to: string;
          types?: TransactionType[];
          direction?: "to" | "from";
        }
      | { transaction_id: Id };
    result: { token: string };
  };
  "wallets.transactions.exchange_token.create": {
    /**
     * The caller fixes one side of the exchange, and the result contains both amounts. With a
     * `from_amount` of "0.5", the app learns from `to_amount` what the user would get.
     */
    params: { from_wallet_id: Id; to_wallet_id?: Id; from_currency: string; to_currency: string } & (
      | { from_amount: DecimalText }
      | { to_amount: DecimalText }
    );
    /**
     * `wallets.transactions.exchange` takes only this token and no amounts, so different amounts
     * need a new token. The token can expire, for which there is the code `ExchangeTokenExpired`.
     */
    result: { token: string; from_amount: DecimalText; to_amount: DecimalText; rate: DecimalText };
  };
  "wallets.transactions.exchange": { params: Protected<{ token: string }>; result: Empty };
  "wallets.withdrawals.estimated_fee": {
    params: {
      currency: string;
      network: string;
      /**
       * Both keys are required, but can be null while the user hasn't filled them in. Send null
       * explicitly, because JSON leaves out undefined values.
       */
      options: { address_to: string | null; amount: DecimalText | null };
    };
    result: { fees: { fee: DecimalText }[] };
  };
  "wallets.withdrawals.create": {
    /**
     * The first of two steps. The result's id goes to `wallets.withdrawals.confirm` as
     * `withdrawal_id`, together with the two-factor proof.
     */
    params: {
      wallet_id: Id;
      amount: DecimalText;
      address: string;
      network: string;
      currency: string;
      batch: boolean;
      fee?: DecimalText;
      comment?: string;
    };
    result: { id: OpaqueId };
  };
  "wallets.withdrawals.confirm": { params: TwoFaProof & { withdrawal_id: OpaqueId }; result: Empty };

  // Withdrawal limits
  "wallets.limits": { params: { wallets_ids?: Id[] }; result: { limits: WalletLimit[] } };
  "wallets.limits.create": {
    params: Protected<{ wallet_id: Id; limit: DecimalText; limit_period: "daily" | "monthly" }>;
    /**
     * Contains no id of the new limit, although deleting a limit takes a `limit_id`. Callers have
     * to load the list of limits to get it.
     */
    result: { wallet_limit: Pick<WalletLimit, "wallet_id" | "period"> };
  };
  "wallets.limits.delete": { params: Protected<{ limit_id: Id }>; result: Empty };
  "wallets.limits.delete.cancel": { params: Protected<{ limit_id: Id }>; result: Empty };

  // Notifications and feedback
  "logs.find": {
    /**
     * The tuple allows exactly one order, which is newest first. `to_datetime` sets the end of the
     * range, so older pages can be loaded by moving it back.
     */
    params: { limit: number; to_datetime?: IsoTime; order_by: ["-timestamp"] };
    result: { items: LogItem[]; total: number };
  };
  "logs.get_settings": { params: undefined; result: { settings: LogSettings } };
  "logs.update_settings": { params: { settings: LogSettings }; result: Empty };
  "events.create": { params: { type: string; meta: Record<string, unknown> }; result: Empty };
  "rating.create": { params: { rating: number; message: string; email: string }; result: Empty };

  // Server configuration
  "ads.get": { params: Empty; result: { items: Advert[] } };
  "blockchain_network.list": { params: Empty; result: BlockchainNetwork[] };
  "config.exchange": { params: Empty; result: { is_active: boolean } };
  /**
   * The result type `never` means that no call to this can return a value. The name still belongs
   * to `JsonRpcMethod`, so code that handles every method has to cover it.
   */
  error: { params: undefined; result: never };
}

/**
 * Derived from the interface, so a new entry is accepted as a method name without any change here,
 * and a misspelled name doesn't compile.
 */
export type JsonRpcMethod = keyof JsonRpcMethods;
/**
 * Pass the literal name of a method to get exact types. For a union of names, this gives the union
 * of their parameters, and the link between a name and its own parameters is lost.
 */
export type JsonRpcParams<M extends JsonRpcMethod> = JsonRpcMethods[M]["params"];
export type JsonRpcResult<M extends JsonRpcMethod> = JsonRpcMethods[M]["result"];
