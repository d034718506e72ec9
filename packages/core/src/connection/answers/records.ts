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
  FrontField,
  FrontInfo,
  IpInfo,
  LocalizedText,
  LogGroupId,
  LogItem,
  LogSettings,
  NetworkEntry,
  PayLink,
  Rate,
  RatePoint,
  SessionContext,
  SessionRecord,
  TotpActionType,
  TotpSettings,
  Transaction,
  TransactionType,
  TwoFaProviderKind,
  TwoFaSettings,
  Wallet,
  WalletAddress,
  WalletLimit,
} from "api";
import { isRecord } from "common";
import {
  anyValue,
  decimal,
  digits,
  flag,
  INVALID,
  list,
  nullable,
  number,
  optional,
  type Reader,
  record,
  strictList,
  strictOptional,
  table,
  text,
  textOrNumber,
} from "./valueReaders";

const localizedText = table(text);
const textOrTranslations: Reader<string | LocalizedText> = (value) =>
  typeof value === "string" ? value : localizedText(value);

/** `null` means that a value was removed. If a value is missing in a change, it stays the same. */
function removable<T>(read: Reader<T>, removed: NoInfer<T>): Reader<T | undefined> {
  return optional((value) => (value === null ? removed : read(value)));
}

/** Reads the changes that the server sends when an account has changed. */
export const accountChange = record<Partial<Account>>({
  id: optional(textOrNumber),
  user_id: optional(text),
  name: removable(text, ""),
  email: removable(text, ""),
  base_fiat: optional(text),
  base_crypto: optional(text),
  tfa: anyValue,
  telegram_uid: anyValue,
  telegram_username: removable<string | null>(text, null),
  referrals_count: removable(number, 0),
  tags: removable(list<string>(text), []),
  totp_settings: optional(record<TotpSettings>({ channels: optional(table(anyValue)) })),
  settings: optional(
    record<AccountSettings>({
      verification_required: anyValue,
      is_verified: anyValue,
      is_suspended: anyValue,
      biometry: optional(record({ sign_in: optional(flag), "2fa": optional(flag) }), {}),
    }),
  ),
});

const SUBSTITUTES: Omit<Account, "id"> = {
  user_id: "",
  name: "",
  email: "",
  base_fiat: "USD",
  base_crypto: "BTC",
  tfa: false,
  telegram_uid: null,
  telegram_username: null,
  referrals_count: 0,
  tags: [],
  totp_settings: {},
  settings: {
    verification_required: false,
    is_verified: false,
    is_suspended: false,
    biometry: {},
  },
};

export const account: Reader<Account> = (value) => {
  const known = accountChange(value);
  return known === INVALID || known.id === undefined ? INVALID : { ...SUBSTITUTES, ...known, id: known.id };
};

export const getBiometricFlags = record<BiometricFlags>({
  has_sign_in_biometrics: optional(flag, false),
  has_2fa_biometrics: optional(flag, false),
});

export const twoFaSettings = record<TwoFaSettings>({
  channels: list<TwoFaProviderKind>(text),
  available_channels: list<TwoFaProviderKind>(text),
  actions: list(record<TwoFaSettings["actions"][number]>({ type: text, enabled: flag })),
  required_actions: list<TotpActionType>(text),
});

export const session = record<SessionRecord>({
  id: textOrNumber,
  device_info: optional(
    record<SessionContext>({
      platform: optional<SessionContext["platform"]>(text, "UNKNOWN"),
      platform_version: anyValue,
      device_name: optional(text),
      browser: anyValue,
      browser_version: anyValue,
      browser_os: anyValue,
    }),
    { platform: "UNKNOWN" },
  ),
  ip: optional(text, ""),
  city: optional(text, ""),
  created_at: optional(textOrNumber, ""),
  status: anyValue,
  is_current_session: anyValue,
  has_active_connection: anyValue,
});

export const ipInfo = record<IpInfo>({
  id: textOrNumber,
  name: optional(text, ""),
  ip: text,
  created_at: optional(textOrNumber, ""),
  type: anyValue,
});

export const accountData = record<AccountData>({
  id: textOrNumber,
  type: text,
  status: text,
  data: record({}),
});

export const accountDocument = record<AccountDocument>({
  id: textOrNumber,
  type: text,
  status: text,
  files: optional(
    list(record<AccountDocument["files"][number]>({ name: text, created_at: optional(text, "") })),
    [],
  ),
});

export const fiatCurrency = record<FiatCurrency>({
  code: text,
  name: optional(text, ""),
  decimals: optional(digits),
});

/** Returns "0" if there is no amount. */
const optionalAmount: Reader<string> = (value) => decimal(value || "0");

const networkEntry = record<NetworkEntry>({
  network: text,
  currency: text,
  name: optional(text, ""),
  contract_type: optional(text),
  allow_comment: anyValue,
  address_types: optional(list(text), []),
  default_type: optional(text),
});

export const cryptoCurrency = record<CryptoCurrency>({
  code: text,
  name: optional(text, ""),
  // Assume 8 decimals if the number is missing. With 0 decimals, half a coin would be shown as "0", even where the user
  // confirms that they are sending it.
  decimals: strictOptional(digits, 8),
  options: record<CryptoOptions>({
    addable: anyValue,
    incoming: anyValue,
    withdraw: anyValue,
    change: anyValue,
    deposit_is_active: anyValue,
    is_visible_changeable: anyValue,
    show_network: anyValue,
    default_network: anyValue,
    default_purchase_network: anyValue,
    min_withdrawal_amount: optionalAmount,
    min_free_withdrawal_amount: nullable(decimal),
    currencies_in: strictOptional(strictList(networkEntry), []),
    currencies_out: strictOptional(strictList(networkEntry), []),
  }),
});

export const rate = record<Rate>({ from: text, to: text, rate: decimal, last_updated: anyValue });

export const ratePoint = record<RatePoint>({ rate: decimal, timestamp: text });

const walletAddress = record<WalletAddress>({
  address: text,
  network: strictOptional(text, ""),
  type: optional(text),
  name: optional(text, ""),
  description: optional(text, ""),
  created_at: optional(text, ""),
});

const walletWithoutAddresses = {
  id: text,
  currency: text,
  total: decimal,
  is_visible: optional(flag, true),
};

export const wallet = record<Wallet>({ ...walletWithoutAddresses, addresses: strictList(walletAddress) });

/**
 * Reads a wallet that may have no addresses yet. Only use this for the answers to "wallets.list" and "wallets.create",
 * and `wallet` for everything else. `wallet` rejects missing or invalid addresses, because the app could otherwise lose
 * addresses that it already knows.
 */
export const listedWallet = record<Wallet>({
  ...walletWithoutAddresses,
  addresses: list(walletAddress),
});

export const payLink = record<PayLink>({
  id: textOrNumber,
  code: text,
  address: text,
  currency: text,
  // Missing if the payer chooses the amount.
  amount: optionalAmount,
});

const walletLimit = record<WalletLimit>({
  id: text,
  wallet_id: text,
  currency: anyValue,
  period: text,
  status: text,
  limit: decimal,
  // Can be missing if nothing has been sent in this period, or if the limit doesn't apply yet.
  accrued: optionalAmount,
  activated_at: anyValue,
  deactivated_at: anyValue,
  deleted_at: anyValue,
});

/** Leaves out limits without a value, because they don't limit anything. */
export const walletLimits: Reader<WalletLimit[]> = (value) =>
  strictList(walletLimit)(
    Array.isArray(value) ? value.filter((limit) => !isRecord(limit) || (limit.limit ?? "") !== "") : value,
  );

const frontInfo = record<FrontInfo>({
  frontType: optional<TransactionType>(text),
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
  icon: anyValue,
  showFields: optional(list<FrontField>(text)),
});

export const transaction = record<Transaction>({
  id: text,
  created_at: text,
  type: text,
  info: optional(record<Transaction["info"]>({ withdraw: optional(record({ status: text })) }), {}),
  front_info: optional(frontInfo, {}),
  comment: optional(text),
  from_wallet_id: nullable(text),
  // If the money comes from or goes to someone else, the currency and the amount on their side may be missing.
  from_currency: strictOptional(text, ""),
  from_amount: strictOptional(decimal, "0"),
  to_wallet_id: nullable(text),
  to_currency: strictOptional(text, ""),
  to_amount: strictOptional(decimal, "0"),
});

export const logItem = record<LogItem>({
  id: textOrNumber,
  group_id: anyValue,
  message_id: anyValue,
  title_i18n: optional(localizedText, {}),
  body_i18n: optional(localizedText, {}),
  timestamp: text,
});

const logGroup = record<NonNullable<LogSettings["groups"][LogGroupId]>>({
  exclude: strictOptional(flag, false),
  exclude_messages: strictOptional(strictList(text), []),
  log_level: anyValue,
});

/**
 * Replaces missing settings with defaults, but rejects the whole record if a setting is invalid. Otherwise, the
 * settings screen could overwrite that setting with a default on the server.
 */
export const logSettings = record<LogSettings>({
  exclude: strictOptional(flag, false),
  groups: strictOptional(
    record<LogSettings["groups"]>({
      auth: strictOptional(logGroup),
      transactions: strictOptional(logGroup),
      settings: strictOptional(logGroup),
    }),
    {},
  ),
  use_telegram: strictOptional(flag, false),
});

export const advert = record<Advert>({
  id: textOrNumber,
  spot: text,
  type: anyValue,
  title: optional(textOrTranslations, ""),
  body: optional(textOrTranslations, ""),
  image: optional(table(text), {}),
  icon: optional(table(text), {}),
  actions: optional(
    list(
      record<NonNullable<Advert["actions"]>[number]>({
        title: optional(textOrTranslations, ""),
        link: optional(text),
        icon: optional(text),
        action: optional(text),
      }),
    ),
  ),
  options: optional(record({ close_time: optional(number), ttl: optional(number), force: anyValue })),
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
