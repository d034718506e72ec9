import type {
  Account,
  AccountData,
  AccountDocument,
  Advert,
  BlockchainNetwork,
  CryptoCurrency,
  DecimalText,
  FiatCurrency,
  Id,
  IpInfo,
  IsoTime,
  JsonRpcParams,
  Language,
  LogItem,
  LogSettings,
  NewsItem,
  OpaqueId,
  PayLink,
  SessionRecord,
  TotpActionType,
  Transaction,
  TwoFaProviderKind,
  Wallet,
  WalletLimit,
} from "api";

/** Increase this whenever older state files can no longer be read. */
export const STATE_VERSION = 1;

/** Everything that is kept across restarts. Times are in milliseconds unless they are texts. */
export interface State {
  version: typeof STATE_VERSION;
  random: number;
  keys: ServerKeys;
  accounts: Map<OpaqueId, AccountState>;
  /** Predefined accounts that have already been created. If a user deletes one, it isn't created again. */
  usedSeeds: string[];
}

export interface ServerKeys {
  /** The secret that signs JSON Web Tokens, as base64. */
  tokenSecret: string;
  /** The Ed25519 key that signs biometric payloads, as PEM. */
  signingKey: string;
}

export interface AccountState {
  profile: Omit<Account, "tfa" | "totp_settings" | "settings">;
  flags: Omit<Account["settings"], "biometry">;
  isBanned: boolean;
  /** The user's ids at the sign-in providers. */
  identities: string[];
  language: Language;
  advertCode: string;
  pin: PinState;
  twoFa: TwoFaState;
  /**
   * The state of the user's chat with the Telegram bot. Defaults to "started", but changes to "new" when the user links
   * a Telegram account.
   */
  bot?: BotState;
  devices: DeviceKey[];
  /** Oldest first. Includes ended and blocked sessions. */
  sessions: SessionState[];
  ips: IpInfo[];
  wallets: Wallet[];
  /** Oldest first. */
  transactions: Transaction[];
  unconfirmedWithdrawals: UnconfirmedWithdrawal[];
  /** When the next steps of withdrawals are due. */
  withdrawalSteps: { transactionId: Id; at: number }[];
  quotes: Quote[];
  limits: LimitState[];
  payLinks: PayLink[];
  statements: Statement[];
  data: AccountData[];
  documents: DocumentState[];
  /** Oldest first. */
  feed: LogItem[];
  logSettings: LogSettings;
  /** The time of the newest record. The next record gets a later time. */
  lastStamp: number;
}

interface PinState {
  value: string | null;
  wrongAttempts: number;
  lockedUntil: number;
}

interface TwoFaState {
  /** Two-factor authentication is on while there is a secret. */
  secret: string | null;
  channels: { kind: TwoFaProviderKind; created_at: IsoTime }[];
  protectedActions: TotpActionType[];
  /** The codes that were sent through Telegram. They are valid for longer than those of an authenticator app. */
  sentCodes: { code: string; secret: string; at: number }[];
}

export const BOT_STATES = ["new", "started", "blocked"] as const;
export type BotState = (typeof BOT_STATES)[number];

export type BiometricPurpose = "sign_in" | "2fa";
export interface DeviceKey {
  deviceId: string;
  publicKey: string;
  uses: BiometricPurpose[];
}

export interface SessionState extends Omit<SessionRecord, "is_current_session" | "has_active_connection"> {
  created_at: IsoTime;
  deviceId: string;
  pushToken?: string;
}

export interface UnconfirmedWithdrawal {
  id: Id;
  walletId: Id;
  amount: DecimalText;
  fee: DecimalText;
  address: string;
  network: string;
  isFree: boolean;
  comment?: string;
  createdAt: number;
}

export interface Quote {
  token: string;
  fromWalletId: Id;
  toWalletId?: Id;
  fromCurrency: string;
  toCurrency: string;
  fromAmount: DecimalText;
  toAmount: DecimalText;
  rate: DecimalText;
  createdAt: number;
  isDone: boolean;
}

export interface LimitState extends Pick<WalletLimit, "id" | "wallet_id" | "currency" | "period" | "limit"> {
  isWaiting: boolean;
  activatedAt: number;
  deactivatedAt: number | null;
  deletedAt: number | null;
}

export interface Statement {
  token: string;
  selection: JsonRpcParams<"wallets.transactions.report_token.create">;
  createdAt: number;
}

export interface DocumentState extends Omit<AccountDocument, "files"> {
  files: { name: string; created_at: IsoTime; size: number }[];
}

/** Currencies, prices and other settings that apply to all users. Every start resets them. */
export interface ServerConfig {
  cryptoCurrencies: CryptoCurrency[];
  fiatCurrencies: FiatCurrency[];
  /** Prices in USD. */
  prices: Map<string, number>;
  pricesChangedAt: number;
  fees: { currency: string; network: string; fees: DecimalText[] }[];
  adverts: Advert[];
  networks: BlockchainNetwork[];
  news: NewsItem[];
  isExchangeActive: boolean;
  isMaintenance: boolean;
}
