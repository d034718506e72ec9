/*
 * Pins down how much of a damaged answer or event survives reading. The fixtures are valid
 * records, and each case spreads one of them and breaks single members, so that the expected
 * result shows what that member costs: a default, its record or the whole answer. The first table
 * holds damage that is tolerated, the second damage that must reject everything. The last two
 * tests cover partial account updates and the notation of amounts.
 */
import type { JsonRpcMethod } from "api";
import { expect, it } from "vitest";
import { readAnswer, readEvent } from ".";

const TIME = "2025-01-15T12:00:00.000Z";
const ADDRESS = {
  address: "1Abc",
  network: "bitcoin:main",
  name: "Bitcoin",
  description: "",
  created_at: TIME,
};
/**
 * Spread it to get a valid wallet with one broken member. Its `total` is essential, whereas
 * `is_visible` and `addresses` have defaults.
 */
const WALLET = { id: "1", currency: "BTC", total: "0.5", is_visible: true, addresses: [ADDRESS] };
const NETWORK = { network: "bitcoin:main", currency: "BTC", name: "Bitcoin", address_types: [] };
/**
 * The `null` here is a valid value that must be kept. It isn't an example of damage.
 */
const OPTIONS = {
  min_withdrawal_amount: "0.1",
  min_free_withdrawal_amount: null,
  currencies_in: [NETWORK],
  currencies_out: [NETWORK],
};
/**
 * Has 8 decimals on purpose: the case without `decimals` expects this same record back, so 8 is
 * also the default.
 */
const BITCOIN = { code: "BTC", name: "Bitcoin", decimals: 8, options: OPTIONS };
const TRANSACTION = {
  id: "1",
  created_at: TIME,
  type: "incoming",
  info: {},
  front_info: {},
  from_wallet_id: null,
  from_currency: "BTC",
  from_amount: "1",
  to_wallet_id: "1",
  to_currency: "BTC",
  to_amount: "1",
};
/**
 * Its `accrued` of "0" equals the default, so a limit with `accrued: null` is expected to come
 * back as exactly this record.
 */
const LIMIT = { id: "1", wallet_id: "1", period: "daily", status: "active", limit: "1", accrued: "0" };
const POINT = { rate: "1", timestamp: TIME };
/**
 * Several members already hold their defaults, such as `telegram_username: null` and
 * `referrals_count: 0`. The malformed account therefore only needs to override `base_fiat`, `tags`
 * and the settings in its expected result.
 */
const ACCOUNT = {
  id: "1",
  user_id: "ann",
  name: "",
  email: "",
  base_fiat: "EUR",
  base_crypto: "ETH",
  tfa: true,
  telegram_uid: null,
  telegram_username: null,
  referrals_count: 0,
  tags: [],
};

// Each row gives a method, a damaged answer and what must be left of it. For
// `wallets.transactions`, two of three items are unusable, so the total falls from 9 to 7 and
// still matches what can be loaded. For `currencies.crypto.list`, `options: null` or an invalid
// network costs the whole currency, while missing network lists become empty. For
// `wallets.limits`, a `limit` of `null` or "" means that there is no limit, so the entry is left
// out without rejecting the others.
it.each<[JsonRpcMethod, malformed: unknown, usable: unknown]>([
  [
    "currencies.rates.history",
    { items: [null, { currency: "BTC", points: [null, POINT, { ...POINT, rate: null }, { rate: "1" }] }] },
    { items: [{ currency: "BTC", points: [POINT] }] },
  ],
  [
    "wallets.balance_history",
    { items: [{ amount: 1, timestamp: TIME }, { amount: "much", timestamp: TIME }, 7] },
    { items: [{ amount: 1, timestamp: TIME }] },
  ],
  [
    "wallets.transactions",
    {
      items: [{ ...TRANSACTION, info: undefined, front_info: { rate: {}, txId: "a" } }, { id: "2" }, null],
      total: 9,
    },
    { items: [{ ...TRANSACTION, front_info: { txId: "a" } }], total: 7 },
  ],
  [
    "wallets.transactions.get",
    { transaction: { ...TRANSACTION, from_currency: null, from_amount: undefined } },
    { transaction: { ...TRANSACTION, from_currency: "", from_amount: "0" } },
  ],
  ["wallets.withdrawals.estimated_fee", {}, { fees: [] }],
  ["accounts.biometrics.delete", {}, { has_sign_in_biometrics: false, has_2fa_biometrics: false }],
  [
    "wallets.list",
    [
      {
        ...WALLET,
        is_visible: null,
        addresses: [
          { ...ADDRESS, name: 5, description: null },
          { ...ADDRESS, network: 5 },
        ],
      },
      { ...WALLET, addresses: null },
    ],
    [
      { ...WALLET, addresses: [{ ...ADDRESS, name: "" }] },
      { ...WALLET, addresses: [] },
    ],
  ],
  [
    "currencies.crypto.list",
    [
      { ...BITCOIN, decimals: undefined },
      { ...BITCOIN, options: null },
      { ...BITCOIN, options: { ...OPTIONS, currencies_out: [null] } },
      { code: "ETH", decimals: 18, options: { withdraw: false } },
    ],
    [
      BITCOIN,
      {
        code: "ETH",
        name: "",
        decimals: 18,
        options: {
          withdraw: false,
          min_withdrawal_amount: "0",
          min_free_withdrawal_amount: null,
          currencies_in: [],
          currencies_out: [],
        },
      },
    ],
  ],
  [
    "sessions.list",
    [
      { id: "1", device_info: null, ip: 7 },
      { id: "2", device_info: { device_name: "Pixel 7", browser: {} } },
    ],
    [
      { id: "1", device_info: { platform: "UNKNOWN" }, ip: "", city: "", created_at: "" },
      {
        id: "2",
        device_info: { platform: "UNKNOWN", device_name: "Pixel 7", browser: {} },
        ip: "",
        city: "",
        created_at: "",
      },
    ],
  ],
  [
    "accounts.ip_settings.get",
    { white_ips: [{ id: 1, ip: "::1", created_at: null }, { id: 2 }, { ip: "::1" }] },
    { white_ips: [{ id: 1, name: "", ip: "::1", created_at: "" }], black_ips: [] },
  ],
  [
    "wallets.limits",
    {
      limits: [
        { ...LIMIT, limit: null },
        { ...LIMIT, limit: "" },
        { ...LIMIT, accrued: null },
      ],
    },
    { limits: [LIMIT] },
  ],
  [
    "addresses.pay_links.get",
    { link: { id: "1", code: "a", address: "1Abc", currency: "BTC" } },
    { link: { id: "1", code: "a", address: "1Abc", currency: "BTC", amount: "0" } },
  ],
  ["wallets.update", { wallet: null }, {}],
  ["logs.find", {}, { items: [], total: 0 }],
  [
    "logs.get_settings",
    { settings: { groups: { auth: {}, settings: null } } },
    {
      settings: {
        exclude: false,
        groups: { auth: { exclude: false, exclude_messages: [] } },
        use_telegram: false,
      },
    },
  ],
  [
    "logs.get_settings",
    { settings: { exclude: true, groups: null, use_telegram: null } },
    { settings: { exclude: true, groups: {}, use_telegram: false } },
  ],
  [
    "accounts.documents.get.list",
    { items: [{ id: "1", type: "passport", status: "verified" }] },
    { items: [{ id: "1", type: "passport", status: "verified", files: [] }] },
  ],
  [
    "accounts.auth",
    {
      ...ACCOUNT,
      base_fiat: null,
      telegram_username: {},
      referrals_count: "many",
      tags: [null, "a"],
      settings: null,
      totp_settings: { channels: null },
    },
    {
      ...ACCOUNT,
      base_fiat: "USD",
      tags: ["a"],
      settings: {
        verification_required: false,
        is_verified: false,
        is_suspended: false,
        biometry: {},
      },
      totp_settings: {},
    },
  ],
])("drops only the invalid parts of an answer to %s", (method, malformed, usable) => {
  // `toEqual` treats a member that is `undefined` like one that is absent, so this table doesn't
  // tell the two apart.
  expect(readAnswer(method, malformed)).toEqual(usable);
});

// These values decide about money, access or saved settings, so a partial answer would mislead.
// One bad fee rejects the whole list, and so does a limit of "-", although `null` is tolerated
// there. A wallet without a total isn't just left out, because the list would then look complete.
// The amount "1e999" is rejected although it looks like a number, whereas a missing amount of a
// payment link is read as "0".
it.each<[JsonRpcMethod, unknown]>([
  ["wallets.withdrawals.estimated_fee", { fees: [{ fee: "0.1" }, { fee: null }] }],
  [
    "wallets.transactions.exchange_token.create",
    { token: "a", from_amount: "1", to_amount: "NaN", rate: "1" },
  ],
  ["wallets.limits", { limits: [LIMIT, { ...LIMIT, limit: "-" }] }],
  ["wallets.list", [WALLET, { ...WALLET, total: undefined }]],
  ["wallets.addresses.create", { wallet: { ...WALLET, addresses: [{ ...ADDRESS, address: null }] } }],
  [
    "addresses.pay_links.get",
    { link: { id: "1", code: "a", address: "1Abc", currency: "BTC", amount: "1e999" } },
  ],
  ["accounts.advert_code", { advert_code: {} }],
  ["accounts.biometrics.delete", null],
  // Don't replace an invalid log setting, because the settings screen would save the replacement on the server.
  [
    "logs.get_settings",
    { settings: { exclude: false, groups: { auth: { exclude_messages: [5] } }, use_telegram: true } },
  ],
])("rejects the whole answer to %s if an essential value is invalid", (method, malformed) => {
  expect(readAnswer(method, malformed)).toBeUndefined();
});

// An update holds only the members that have changed. Defaults for the others would overwrite
// correct values that the app already has.
it("drops only the invalid values of an account update", () => {
  // `telegram_username: null` must survive, because here it is a value and not a gap.
  const usable = { tfa: true, telegram_username: null, totp_settings: { channels: { telegram: true } } };
  const event = { type: "account_info", data: { ...usable, email: null, settings: null, tags: "a" } };
  // `toStrictEqual` also fails for members that are `undefined`, so it proves that `settings` and
  // `tags` are really gone. An `email` of `null` becomes empty text instead.
  expect(readEvent(event)).toStrictEqual({ type: "account_info", data: { ...usable, email: "" } });
  // A wallet event without data is rejected, since there is no wallet to show.
  expect([readEvent(undefined), readEvent({ type: "wallet_create" })]).toEqual([undefined, undefined]);
});

// JavaScript itself turns 0.0000001 into "1e-7", so converting the number to a string wouldn't be
// enough. Here "1e7" must unfold to "10000000", and "1.500" must lose its zeros.
it("returns amounts as text without an exponent or extra zeros, even if the server sends numbers", () => {
  expect(
    readAnswer("wallets.transactions.exchange_token.create", {
      token: "a",
      from_amount: 0.0000001,
      to_amount: "1.500",
      rate: "1e7",
    }),
  ).toEqual({ token: "a", from_amount: "0.0000001", to_amount: "1.5", rate: "10000000" });
});
