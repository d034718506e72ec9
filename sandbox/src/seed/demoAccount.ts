/*
 * Builds a demo account by driving an `AccountBuilder` through a fixed timetable.
 * `createDemoAccount` adds transactions, sign-ins and notifications in turn, each group from its
 * oldest event to its newest. All groups share the builder's clock and its last timestamp, which
 * is why the timestamps are reset between them. The loops use constants and remainders instead of
 * random picks, so a changed list length or day offset shifts the counts and dates that tests rely
 * on.
 */
import type { SessionContext, WithdrawalStatus } from "api";
import type { FeedMessage } from "../domain/notificationFeedTexts";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { AccountBuilder } from "./AccountBuilder";

const DEVICES: SessionContext[] = [
  { platform: "ANDROID", platform_version: "14", device_name: "Pixel 8" },
  { platform: "IOS", platform_version: "17.3", device_name: "iPhone 15" },
  {
    platform: "WEB",
    device_name: "Laptop",
    browser: "Firefox",
    browser_version: "123",
    browser_os: "Linux",
  },
];
const PLACES = [
  { ip: "203.0.113.10", city: "Zurich" },
  { ip: "198.51.100.20", city: "Lisbon" },
  { ip: "192.0.2.30", city: "" },
];
const SIGN_INS = 70;

const WITHDRAWALS: WithdrawalStatus[] = [
  "completed",
  "completed",
  "completed",
  "completed",
  "canceled",
  "error",
  "rejected",
  "completed",
  "pending",
  "confirmed",
];
/**
 * Picked by `left % 12`, so the order here decides which message falls on which day. The texts are
 * fixed and aren't derived from the account's transactions.
 */
const FEED: [message: FeedMessage, values: Record<string, string>][] = [
  ["login_success", { device: "Pixel 8", ip: "203.0.113.10" }],
  ["wallet_deposit", { amount: "0.05", currency: "BTC" }],
  ["withdrawal_request", { amount: "0.00198", currency: "BTC", address: "bc1q…" }],
  ["withdrawal_completed", { amount: "0.00198", currency: "BTC", address: "bc1q…" }],
  ["login_new_ip", { device: "Laptop", ip: "192.0.2.30" }],
  ["exchange_completed", { amount: "0.005", currency: "BTC", toAmount: "320", toCurrency: "USDT" }],
  ["transaction_limit", { currency: "BTC" }],
  ["allowed_ip_manage", { ip: "203.0.113.10" }],
  ["blocked_ip_manage", { ip: "192.0.2.30" }],
  ["2fa_enabled", {}],
  ["2fa_settings_updated", {}],
  ["2fa_disabled", {}],
];
/**
 * With 12 messages, the feed starts at index 6 ("transaction_limit") 30 days back and ends at
 * index 1 ("wallet_deposit") one day back. Entries 1 to 6 appear three times, the others twice.
 */
const FEED_LENGTH = 30;

function addSignIns(builder: AccountBuilder): void {
  for (let left = SIGN_INS; left > 0; left -= 1) {
    const device = DEVICES[left % DEVICES.length] ?? DEVICES[0];
    const { ip, city } = PLACES[left % PLACES.length] ?? { ip: "", city: "" };
    builder.goTo(left);
    if (device) {
      const isOpen = left <= DEVICES.length;
      // The multiples of 17 up to 70 are 17, 34, 51 and 68, which gives 4 blocked sessions. Days
      // 3, 2 and 1 are active, and the other 63 are ended.
      builder.signIn(device, ip, city, left % 17 === 0 ? "blocked" : isOpen ? "active" : "ended");
    }
  }
}

/** Adds 45 transactions. The deposits are the oldest, followed by refunds and bonuses, exchanges, and withdrawals. */
function addTransactions(builder: AccountBuilder): void {
  // The wallets must exist before the first deposit on day 70.
  builder.goTo(80);
  const bitcoin = builder.addWallet("BTC");
  const savings = builder.addWallet("BTC");
  const ether = builder.addWallet("ETH");
  const tether = builder.addWallet("USDT");
  const rewards = builder.addWallet("ZRQ");
  builder.addWallet("TON");
  builder.addWallet("TRX").is_visible = false;

  const deposits = [
    { wallet: bitcoin, amount: "0.05" },
    { wallet: savings, amount: "0.05" },
    { wallet: ether, amount: "0.5" },
    { wallet: tether, amount: "500" },
  ];
  for (let round = 0; round < 5; round += 1) {
    for (const [index, { wallet, amount }] of deposits.entries()) {
      builder.goTo(70 - 4 * round - index);
      builder.receive(wallet, amount);
    }
  }
  // The passes use days 49, 47, 45 and then 43, 41, 39. Starting values less than 4 days apart
  // would break the chronological order.
  for (const daysAgo of [49, 43]) {
    builder.goTo(daysAgo);
    builder.receive(tether, "50", "refund");
    builder.goTo(daysAgo - 2);
    builder.receive(ether, "0.005", "promo_incoming");
    builder.goTo(daysAgo - 4);
    builder.receive(rewards, "50", "referral_incoming");
  }
  for (let index = 0; index < 6; index += 1) {
    builder.goTo(37 - 2 * index);
    // The deposits and refunds have brought 2600 USDT by now, and the six exchanges take 600 of
    // it.
    builder.exchange(tether, savings, "100");
  }
  for (const [index, status] of WITHDRAWALS.entries()) {
    builder.goTo(20.5 - 2 * index);
    // The "canceled" entry also makes the builder add a "rollback" deposit of 0.002 BTC, so the
    // account gets more transactions than there are calls here.
    builder.withdraw(bitcoin, "0.002", status, index === 0 ? "Rent" : undefined);
  }
  builder.setLimit(bitcoin, "daily", "1");
  builder.setLimit(bitcoin, "monthly", "10");
  builder.addPayLink(bitcoin, String(builder.account.profile.id));
}

/**
 * Creates an account with transactions of every type, and with sessions, limits and notifications. The number of each
 * is always the same, so that tests can rely on it.
 */
export function createDemoAccount(server: Server, name: string, totpSecret?: string): AccountState {
  const builder = new AccountBuilder(server, name, "Demo");
  const { account } = builder;
  addTransactions(builder);
  // The clock stands at day 2.5 after the withdrawals, and the sign-ins go back to day 70.
  builder.resetTimestamps();
  addSignIns(builder);
  builder.resetTimestamps();
  // Removes notifications left by the earlier steps, which would otherwise add to the 30 created
  // below.
  account.feed = [];
  for (let left = FEED_LENGTH; left > 0; left -= 1) {
    const [message, values] = FEED[left % FEED.length] ?? ["login_success", {}];
    builder.goTo(left);
    builder.notifyUser(message, values);
  }
  if (totpSecret !== undefined) {
    builder.switchOnTwoFa(totpSecret);
  }
  return builder.finish();
}
