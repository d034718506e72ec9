import type {
  Account,
  AccountData,
  AccountDocument,
  AccountSettings,
  Advert,
  BiometricFlags,
  BlockchainNetwork,
  CryptoCurrency,
  CryptoOptions,
  FiatCurrency,
  FrontInfo,
  IpInfo,
  LogItem,
  LogSettings,
  NetworkEntry,
  PayLink,
  Rate,
  RatePoint,
  SessionContext,
  SessionRecord,
  TotpSettings,
  Transaction,
  TwoFaSettings,
  Wallet,
  WalletAddress,
  WalletLimit,
} from "api";
import {
  absentOr,
  decimal,
  digits,
  flag,
  list,
  nullable,
  number,
  optional,
  type Reader,
  record,
  table,
  text,
  time,
  wholeList,
} from "./readers";

const localizedText = table(text);
const words: Reader = (value) => (typeof value === "string" ? value : localizedText(value));

const NO_BIOMETRICS = { sign_in: false, "2fa": false };
const NO_SETTINGS: AccountSettings = {
  verification_required: false,
  is_verified: false,
  is_suspended: false,
  biometry: NO_BIOMETRICS,
};

const accountMembers: { [Name in keyof Account]?: [read: Reader, substitute: Account[Name]] } = {
  user_id: [text, ""],
  name: [text, ""],
  email: [text, ""],
  base_fiat: [text, "USD"],
  base_crypto: [text, "BTC"],
  tags: [list(text), []],
  totp_settings: [record<TotpSettings>({ channels: table(record({})) }), { channels: {} }],
  settings: [record<AccountSettings>({ biometry: optional(record({}), NO_BIOMETRICS) }), NO_SETTINGS],
};

export const account = record<Account>({
  id: text,
  ...Object.fromEntries(
    Object.entries(accountMembers).map(([name, [read, substitute]]) => [name, optional(read, substitute)]),
  ),
});

/** What the server sends of an account that has changed. */
export const accountChange = record<Account>(
  Object.fromEntries(Object.entries(accountMembers).map(([name, [read]]) => [name, optional(read)])),
);

export const biometricFlags = record<BiometricFlags>({
  has_sign_in_biometrics: flag,
  has_2fa_biometrics: flag,
});

export const twoFaSettings = record<TwoFaSettings>({
  channels: list(text),
  available_channels: list(text),
  actions: list(record<TwoFaSettings["actions"][number]>({ type: text, enabled: flag })),
  required_actions: list(text),
});

export const session = record<SessionRecord>({
  id: text,
  device_info: optional(record<SessionContext>({ platform: text }), { platform: "UNKNOWN" }),
  ip: optional(text, ""),
  city: optional(text, ""),
  // A session that the user can't see is one that he can't end.
  created_at: optional(time, ""),
});

export const ipInfo = record<IpInfo>({
  id: text,
  name: optional(text, ""),
  ip: text,
  created_at: optional(time, ""),
});

export const accountData = record<AccountData>({ id: text, type: text, status: text, data: record({}) });

export const accountDocument = record<AccountDocument>({
  id: text,
  type: text,
  status: text,
  files: list(record<AccountDocument["files"][number]>({ name: text })),
});

export const fiatCurrency = record<FiatCurrency>({
  code: text,
  name: optional(text, ""),
  decimals: optional(digits),
});

const networkEntry = record<NetworkEntry>({
  network: text,
  currency: text,
  name: optional(text, ""),
  contract_type: optional(text),
  address_types: optional(list(text), []),
});

export const cryptoCurrency = record<CryptoCurrency>({
  code: text,
  name: optional(text, ""),
  decimals: absentOr(digits),
  options: record<CryptoOptions>({
    min_withdrawal_amount: decimal,
    min_free_withdrawal_amount: nullable(decimal),
    currencies_in: wholeList(networkEntry),
    currencies_out: wholeList(networkEntry),
  }),
});

export const rate = record<Rate>({ from: text, to: text, rate: decimal });

export const ratePoint = record<RatePoint>({ rate: decimal, timestamp: text });

export const wallet = record<Wallet>({
  id: text,
  currency: text,
  total: decimal,
  is_visible: optional(flag, true),
  addresses: wholeList(
    record<WalletAddress>({
      address: text,
      network: text,
      name: optional(text, ""),
      description: optional(text, ""),
      created_at: optional(text, ""),
    }),
  ),
});

export const payLink = record<PayLink>({
  id: text,
  code: text,
  address: text,
  currency: text,
  amount: decimal,
});

export const walletLimit = record<WalletLimit>({
  id: text,
  wallet_id: text,
  period: text,
  status: text,
  limit: decimal,
  accrued: decimal,
});

const frontInfo = record<FrontInfo>({
  frontType: optional(text),
  service: optional(text),
  network: optional(text),
  txId: optional(text),
  fromAddress: optional(text),
  toAddress: optional(text),
  fromCurrency: optional(text),
  toCurrency: optional(text),
  currency: optional(text),
  comment: optional(text),
  rate: optional(decimal),
  walletFee: optional(decimal),
  minerFee: optional(decimal),
  showFields: optional(list(text)),
});

export const transaction = record<Transaction>({
  id: text,
  created_at: time,
  type: text,
  info: optional(record<Transaction["info"]>({ withdraw: optional(record({ status: text })) }), {}),
  front_info: optional(frontInfo, {}),
  comment: optional(text),
  from_wallet_id: nullable(text),
  from_currency: text,
  from_amount: decimal,
  to_wallet_id: nullable(text),
  to_currency: text,
  to_amount: decimal,
});

export const logItem = record<LogItem>({
  id: text,
  title_i18n: optional(localizedText, {}),
  body_i18n: optional(localizedText, {}),
  timestamp: time,
});

const logGroup = record({ exclude: flag, exclude_messages: wholeList(text), log_level: number });

/** Nothing has a substitute: the app sends the settings back as it holds them. */
export const logSettings = record<LogSettings>({
  exclude: flag,
  groups: record<LogSettings["groups"]>({
    auth: absentOr(logGroup),
    transactions: absentOr(logGroup),
    settings: absentOr(logGroup),
  }),
  use_telegram: flag,
});

export const advert = record<Advert>({
  id: text,
  spot: text,
  title: optional(words, ""),
  body: optional(words, ""),
  image: optional(table(text), {}),
  icon: optional(table(text), {}),
  actions: optional(
    list(
      record<NonNullable<Advert["actions"]>[number]>({
        title: optional(words, ""),
        link: optional(text),
        icon: optional(text),
        action: optional(text),
      }),
    ),
  ),
  options: optional(record({})),
});

export const blockchainNetwork = record<BlockchainNetwork>({
  wallet_network: text,
  explorer_url: optional(text),
  status_message: optional(
    record<NonNullable<BlockchainNetwork["status_message"]>>({
      title: optional(localizedText),
      desc: optional(localizedText),
      btnText: optional(localizedText),
      img: optional(table(text)),
    }),
  ),
});
