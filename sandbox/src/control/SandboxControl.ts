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
  ServerEvent,
  Transaction,
  TransactionType,
  Wallet,
  WithdrawalStatus,
} from "api";
import type { BotState, NumericSettings } from "../state";

/**
 * An account id, a public user id or a provider token.
 * A text that fits no account is the provider token of a new user, as at sign-in.
 */
export type AccountKey = string;

export type AccountPatch = Partial<Omit<Account, "id" | "tfa" | "totp_settings" | "settings">> & {
  /** false switches two-factor authentication off; `totp_secret` switches it on. */
  tfa?: false;
  settings?: Partial<Omit<Account["settings"], "biometry">>;
  banned?: boolean;
  /** null removes the PIN. */
  pin?: string | null;
  /** Base32 secret of the one-time codes. */
  totp_secret?: string;
};

export type WithdrawalOutcome = Extract<WithdrawalStatus, "pending" | "completed" | "error" | "rejected">;

export interface ConfigPatch {
  adverts?: Advert[];
  networks?: BlockchainNetwork[];
  currencies?: CryptoCurrency[];
  news?: NewsItem[];
  /** Prices in USD by currency code; null takes a price away. Codes left out keep theirs. */
  rates?: Record<string, number | null>;
  /** Fee estimates, ascending. Networks left out keep theirs. */
  fees?: { currency: string; network: string; fees: DecimalText[] }[];
  exchange?: boolean;
  maintenance?: boolean;
  numbers?: Partial<NumericSettings>;
}

export interface Fault {
  /** A method, or a REST path such as "api/v1/auth/sign_in". */
  target: JsonRpcMethod | (string & {});
  /**
   * "error": refused with `error`, nothing is done.
   * "silence": dropped, nothing is done and no answer comes.
   * "delay": done at once, answered `ms` later.
   * "answer": answered with `answer`, whatever it is; nothing is done.
   */
  kind: "error" | "silence" | "delay" | "answer";
  /**
   * A number is the code of a method's error, a text that of a REST path.
   * Without it the parameters are called invalid, as in an ordinary refusal.
   */
  error?: { code: number | string; message?: string; data?: Record<string, unknown> };
  answer?: unknown;
  ms?: number;
  /** How many requests it meets; 1 unless given. */
  times?: number;
}

/** A request as it came in, secrets masked. */
export interface ReceivedCall {
  at: string;
  kind: "method" | "rest";
  /** The method, or the verb and path. */
  name: string;
  params: unknown;
  account_id?: Id;
}

/** A message that would have gone to a phone or to Telegram, secrets masked. */
export interface SentMessage {
  at: string;
  kind: "push" | "telegram";
  account_id: Id;
  to: string;
  data: Record<string, string>;
}

export interface SandboxControl {
  /** Back to the first state; closes all sockets. */
  reset(): void;
  /** Merges into the account and tells its sockets. An empty patch just reads it. */
  account(change: { account: AccountKey; patch?: AccountPatch }): Account;
  wallets(query: { account: AccountKey }): Wallet[];
  deposit(deposit: { wallet_id: Id; amount: DecimalText; type?: TransactionType }): Transaction;
  /** Moves a withdrawal on now, in place of its timer. */
  withdrawal(change: { transaction_id: Id; status: WithdrawalOutcome }): Transaction;
  /** Makes the pending limit changes of an account due. */
  limitDue(query: { account: AccountKey }): void;
  /** Ends the review of all that is on review. */
  review(change: { account: AccountKey; status: "verified" | "failed" }): void;
  event(message: { account: AccountKey; event: ServerEvent }): void;
  config(patch: ConfigPatch): void;
  fault(fault: Fault): void;
  /** Keeps back all answers of a method or REST path until the returned function is called. */
  hold(target: Fault["target"]): () => void;
  /** Closes the sockets of an account, or all. */
  disconnect(query?: { account?: AccountKey }): void;
  /** Sets how far the server's clock is ahead. Tokens and one-time codes keep the real time. */
  clock(change: { offset_ms: number }): void;
  /** Registers a device key. */
  biometrics(key: {
    account: AccountKey;
    device_id: string;
    public_key: string;
    uses: ("sign_in" | "2fa")[];
  }): void;
  /** Has the user start or block the Telegram bot, or delete its chat. Gives the codes that it has sent him. */
  telegram(chat: { account: AccountKey; bot?: BotState }): { codes: string[] };
  /** The one-time code of now. */
  code(query: { account: AccountKey }): { code: string };
  /** Makes a session, for tests that start signed in. */
  tokens(query: { account: AccountKey; device_id: string }): DirectAnswer;
  /** All, or those of one method. */
  calls(method?: JsonRpcMethod): ReceivedCall[];
  pushes(): SentMessage[];
}
