/*
 * Builds a demo account by playing a fixed script through a `Biography`. Amounts, statuses and day
 * offsets come from constants and loop counters, with no random draws in this code. Wallets and
 * transactions are added first, then sign-ins, then notifications, and two-factor sign-in is
 * switched on last if a secret is given. Within each of these groups the `goTo` arguments fall, so
 * the oldest event is added first.
 */
import type { SessionContext, WithdrawalStatus } from "api";
import type { FeedMessage } from "../domain/feedTexts";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { Biography } from "./Biography";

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
/**
 * Has as many entries as `DEVICES`, and both are indexed with the same remainder. Each device
 * therefore keeps its place: the Pixel 8 is in Zurich, the iPhone 15 in Lisbon, and the Laptop has
 * no city. A list of another length would mix the pairs.
 */
const PLACES = [
  { ip: "203.0.113.10", city: "Zurich" },
  { ip: "198.51.100.20", city: "Lisbon" },
  { ip: "192.0.2.30", city: "" },
];
const SIGN_INS = 70;

/**
 * Each entry becomes one withdrawal, two days after the previous one. "pending" and "confirmed"
 * stand at the end so that the unfinished withdrawals are the newest.
 */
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
 * The amount 0.00198 is the 0.002 BTC that `addTransactions` withdraws, less the lowest BTC fee of
 * 0.00002.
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
const FEED_LENGTH = 30;

function addSignIns(story: Biography): void {
  for (let left = SIGN_INS; left > 0; left -= 1) {
    const device = DEVICES[left % DEVICES.length] ?? DEVICES[0];
    const { ip, city } = PLACES[left % PLACES.length] ?? { ip: "", city: "" };
    story.goTo(left);
    if (device) {
      // Holds for the last three sign-ins, which use three different devices, so each device ends
      // up with one active session.
      const isOpen = left <= DEVICES.length;
      story.signIn(device, ip, city, left % 17 === 0 ? "blocked" : isOpen ? "active" : "ended");
    }
  }
}

/** 45 transactions; each group begins later than the one before. */
function addTransactions(story: Biography): void {
  story.goTo(80);
  const bitcoin = story.addWallet("BTC");
  const savings = story.addWallet("BTC");
  const ether = story.addWallet("ETH");
  const tether = story.addWallet("USDT");
  const rewards = story.addWallet("ZRQ");
  story.addWallet("TON");
  story.addWallet("TRX").is_visible = false;

  const deposits = [
    { wallet: bitcoin, amount: "0.05" },
    { wallet: savings, amount: "0.05" },
    { wallet: ether, amount: "0.5" },
    { wallet: tether, amount: "500" },
  ];
  for (let round = 0; round < 5; round += 1) {
    for (const [index, { wallet, amount }] of deposits.entries()) {
      // Deposits are one day apart. Round 0 covers days 70 to 67, and round 4 ends on day 51,
      // before the refunds begin on day 49.
      story.goTo(70 - 4 * round - index);
      story.receive(wallet, amount);
    }
  }
  for (const daysAgo of [49, 43]) {
    story.goTo(daysAgo);
    story.receive(tether, "50", "refund");
    story.goTo(daysAgo - 2);
    story.receive(ether, "0.005", "promo_incoming");
    story.goTo(daysAgo - 4);
    story.receive(rewards, "50", "referral_incoming");
  }
  for (let index = 0; index < 6; index += 1) {
    story.goTo(37 - 2 * index);
    story.exchange(tether, savings, "100");
  }
  for (const [index, status] of WITHDRAWALS.entries()) {
    story.goTo(20.5 - 2 * index);
    story.withdraw(bitcoin, "0.002", status, index === 0 ? "Rent" : undefined);
  }
  story.setLimit(bitcoin, "daily", "1");
  story.setLimit(bitcoin, "monthly", "10");
  story.addPayLink(bitcoin, story.account.profile.id);
}

/** A little of everything, in numbers that tests can name. */
export function createDemo(server: Server, name: string, totpSecret?: string): AccountState {
  const story = new Biography(server, name, "Demo");
  const { account } = story;
  addTransactions(story);
  // The last withdrawal is at day 2.5, but the sign-ins start again at day 70, so a new list
  // begins here.
  story.beginList();
  addSignIns(story);
  story.beginList();
  // Drops notifications that the steps above may have added, so that the loop starts from an empty
  // feed.
  account.feed = [];
  for (let left = FEED_LENGTH; left > 0; left -= 1) {
    const [message, values] = FEED[left % FEED.length] ?? ["login_success", {}];
    story.goTo(left);
    story.tell(message, values);
  }
  if (totpSecret !== undefined) {
    story.switchOnTwoFa(totpSecret);
  }
  return story.finish();
}
