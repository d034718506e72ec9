import type {
  Account,
  Advert,
  BlockchainNetwork,
  CryptoCurrency,
  DecimalText,
  DirectAnswer,
  Id,
  JsonRpcMethod,
  NewsItem,
  OpaqueId,
  ServerEvent,
  Transaction,
  TransactionType,
  Wallet,
  WithdrawalStatus,
} from "api";
import type { BotState, NumericSettings } from "../state";

/**
 * An account id, a public user id, or the user's id at a sign-in provider. If no account matches, the sandbox creates
 * one, as if a new user with this id had signed in.
 */
export type AccountKey = string;

export type AccountPatch = Partial<Omit<Account, "id" | "tfa" | "totp_settings" | "settings">> & {
  /** `false` turns two-factor authentication off. */
  tfa?: false;
  settings?: Partial<Omit<Account["settings"], "biometry">>;
  banned?: boolean;
  /** `null` removes the PIN. */
  pin?: string | null;
};

export type WithdrawalOutcome = Extract<WithdrawalStatus, "pending" | "completed" | "error" | "rejected">;

export interface ConfigPatch {
  adverts?: Advert[];
  networks?: BlockchainNetwork[];
  currencies?: CryptoCurrency[];
  news?: NewsItem[];
  /** Prices in USD by currency code. `null` removes a price. Currencies that aren't listed keep their prices. */
  rates?: Record<string, number | null>;
  /** Fee estimates in ascending order. Networks that aren't listed keep their fees. */
  fees?: { currency: string; network: string; fees: DecimalText[] }[];
  exchange?: boolean;
  maintenance?: boolean;
  numbers?: Partial<NumericSettings>;
}

export interface Fault {
  /** A method, or a REST path such as "api/v1/auth/sign_in". */
  target: JsonRpcMethod | (string & {});
  /**
   * What happens to the request:
   * - "error": fails with `error` and has no effect
   * - "silence": gets no answer and has no effect
   * - "delay": takes effect at once, but is answered `ms` later
   * - "answer": is answered with the value of `answer`, and has no effect
   */
  kind: "error" | "silence" | "delay" | "answer";
  /**
   * The error for the kind "error". Its code is a number for methods and a text for REST paths. Defaults to the error
   * for invalid parameters.
   */
  error?: { code: number | string; message?: string; data?: Record<string, unknown> };
  answer?: unknown;
  ms?: number;
  /** How many requests are affected. Defaults to 1. */
  times?: number;
}

/** A request from a client. Its secrets are masked, and long texts are cut off. */
export interface ReceivedCall {
  at: string;
  kind: "method" | "rest";
  /** The method, or the HTTP verb and the path. */
  name: string;
  params: unknown;
  account_id?: OpaqueId;
}

/** A message that would have been sent to a phone or to Telegram, with its secrets masked. */
export interface SentMessage {
  at: string;
  kind: "push" | "telegram";
  account_id: OpaqueId;
  to: string;
  data: Record<string, string>;
}

export interface SandboxControl {
  /** Restores the initial state and closes all sockets. */
  reset(): void;
  /** Changes the account and notifies its sockets. An empty patch only reads the account. */
  account(change: { account: AccountKey; patch?: AccountPatch }): Account;
  wallets(query: { account: AccountKey }): Wallet[];
  deposit(deposit: { wallet_id: Id; amount: DecimalText; type?: TransactionType }): Transaction;
  /** Immediately moves a withdrawal that is in progress to its next or final status. */
  withdrawal(change: { transaction_id: Id; status: WithdrawalOutcome }): Transaction;
  /** Applies the pending limit changes of an account now. */
  limitDue(query: { account: AccountKey }): void;
  /** Ends all pending identity reviews of the account. */
  review(change: { account: AccountKey; status: "verified" | "failed" }): void;
  event(message: { account: AccountKey; event: ServerEvent }): void;
  config(patch: ConfigPatch): void;
  fault(fault: Fault): void;
  /** Holds back all answers of a method or REST path until the returned function is called. */
  hold(target: Fault["target"]): () => void;
  /** Closes the sockets of an account, or of all accounts. */
  disconnect(query?: { account?: AccountKey }): void;
  /** Sets how far the server's clock is ahead. Sign-in tokens and one-time codes still use the real time. */
  clock(change: { offset_ms: number }): void;
  /** Registers the biometric key of a device. */
  biometrics(key: {
    account: AccountKey;
    device_id: string;
    public_key: string;
    uses: ("sign_in" | "2fa")[];
  }): void;
  /**
   * Makes the user start or block the Telegram bot, or delete the chat with it. Returns the codes that the bot has sent
   * them.
   */
  telegram(chat: { account: AccountKey; bot?: BotState }): { codes: string[] };
  /** Returns the current one-time code. */
  code(query: { account: AccountKey }): { code: string };
  /** Creates a session, for tests in which the user is already signed in. */
  tokens(query: { account: AccountKey; device_id: string }): DirectAnswer;
  /** Returns the latest received calls, or only those of one method. */
  calls(method?: JsonRpcMethod): ReceivedCall[];
  pushes(): SentMessage[];
}
