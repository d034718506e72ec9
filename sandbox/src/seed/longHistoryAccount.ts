/*
 * Simulates two years of use, day by day, with an `AccountBuilder`. The main loop opens wallets at
 * intervals and lets `simulateDay` add sign-ins, deposits and spending, after which a fixed ending
 * adds unfinished withdrawals, limits and an active session. Choices and amounts come from the
 * builder's one seeded random sequence, so adding, removing or reordering a draw changes the
 * history that follows. Events are added in chronological order throughout, so the timestamps need
 * no reset.
 */
import type { SessionContext, TransactionType, Wallet, WithdrawalStatus } from "api";
import { decimal, decimalText, isLargerAmount, roundDown } from "../domain/money";
import { getCurrency } from "../domain/wallets";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { AccountBuilder } from "./AccountBuilder";

const DAYS = 730;
const DAYS_BETWEEN_WALLETS = 45;
const FEED_LENGTH = 300;
const PHONE: SessionContext = { platform: "ANDROID", platform_version: "14", device_name: "Pixel 8" };
const LAPTOP: SessionContext = {
  platform: "WEB",
  device_name: "Laptop",
  browser: "Chrome",
  browser_version: "122",
  browser_os: "macOS",
};
const PLACES: [ip: string, city: string][] = [
  ["203.0.113.10", "Zurich"],
  ["203.0.113.77", "Zurich"],
  ["198.51.100.20", "Lisbon"],
  ["198.51.100.93", "Porto"],
];

/**
 * The currency of each wallet, and the amount of a typical payment in it. If a currency has two wallets, the first
 * amount applies to both.
 */
const WALLETS: [currency: string, payment: number][] = [
  ["BTC", 0.01],
  ["ETH", 0.2],
  ["USDT", 400],
  ["TON", 60],
  ["TRX", 2000],
  ["MATIC", 500],
  ["XMR", 1.5],
  ["DOGE", 1500],
  ["LTC", 3],
  ["ZRQ", 40],
  ["BTC", 0.02],
  ["ETH", 0.1],
];
/**
 * These follow the simulated days, in which withdrawals are "completed", so that the account also
 * has the other outcomes.
 */
const LAST_WITHDRAWALS: WithdrawalStatus[] = ["canceled", "error", "rejected", "pending", "confirmed"];
/**
 * Deposits get one of these types at random, unless they are rewards. Most get "incoming", the type of ordinary
 * deposits.
 */
const DEPOSIT_TYPES: TransactionType[] = [...Array(18).fill("incoming"), "refund", "promo_incoming"];
const COMMENTS = ["Rent", "Dinner with Sam", "Savings", "Holiday", undefined, undefined, undefined];

/**
 * Uses up a draw from the shared sequence. An empty list gives undefined, so callers must handle
 * that.
 */
function pick<T>(builder: AccountBuilder, list: readonly T[]): T | undefined {
  return list[builder.random.integer(list.length)];
}

/** Returns between 50 and 150 percent of a typical payment, rounded to three significant digits. */
function createRandomAmount(builder: AccountBuilder, { currency }: Wallet): string {
  const usual = WALLETS.find(([code]) => code === currency)?.[1] ?? 1;
  // For BTC, a draw of 0.2346 gives 0.01 * 0.7346 = 0.007346, which becomes 0.00735.
  const amount = decimal(usual * (0.5 + builder.random.next())).precision(3);
  return roundDown(amount, getCurrency(builder.server, currency).decimals ?? 0);
}

function simulateDeposit(builder: AccountBuilder, wallet: Wallet): void {
  const isReward = wallet.currency === "ZRQ";
  // Drawn even for a reward, which doesn't use it. Skipping the draw would change the rest of the
  // history.
  const randomType = pick(builder, DEPOSIT_TYPES);
  builder.receive(wallet, createRandomAmount(builder, wallet), isReward ? "referral_incoming" : randomType);
}

function simulateSpending(builder: AccountBuilder, wallets: Wallet[]): void {
  const wallet = pick(builder, wallets);
  const target = pick(builder, wallets);
  if (!wallet || !target) {
    return;
  }
  const amount = createRandomAmount(builder, wallet);
  const { options } = getCurrency(builder.server, wallet.currency);
  const canChange = options.change && getCurrency(builder.server, target.currency).options.change;
  // Spends only if the wallet holds more than twice the amount, so a payment of 400 USDT needs
  // over 800. This keeps wallets from running empty.
  if (!isLargerAmount(wallet.total, decimalText(decimal(amount).times(2)))) {
    return;
  }
  // Two BTC wallets, or the same wallet picked twice, lead to a withdrawal instead. XMR can't be
  // withdrawn, so nothing happens if its target is XMR or ZRQ.
  if (canChange && target.currency !== wallet.currency) {
    builder.exchange(wallet, target, amount);
  } else if (options.withdraw) {
    builder.withdraw(wallet, amount, "completed", pick(builder, COMMENTS));
  }
}

/**
 * The offsets 0.2, 0.4 and 0.6 keep the day's events in order and before the next day, which
 * starts at `daysAgo - 1`.
 */
function simulateDay(builder: AccountBuilder, wallets: Wallet[], daysAgo: number): void {
  const { random } = builder;
  if (random.next() < 0.25) {
    const [ip, city] = pick(builder, PLACES) ?? ["", ""];
    const status = random.next() < 0.03 ? "blocked" : "ended";
    builder.goTo(daysAgo - 0.2);
    builder.signIn(random.next() < 0.8 ? PHONE : LAPTOP, ip, city, status);
  }
  const receiver = pick(builder, wallets);
  if (receiver && random.next() < 0.6) {
    builder.goTo(daysAgo - 0.4);
    simulateDeposit(builder, receiver);
  }
  if (random.next() < 0.8) {
    builder.goTo(daysAgo - 0.6);
    simulateSpending(builder, wallets);
  }
}

/** Creates an account that has been in active use for two years. Its history is the same every time. */
export function createLongHistoryAccount(server: Server): AccountState {
  const builder = new AccountBuilder(server, "life", "Robin Keller");
  const wallets: Wallet[] = [];
  for (let daysAgo = DAYS; daysAgo > 0; daysAgo -= 1) {
    const next = WALLETS[wallets.length];
    // Opens at most one wallet a day: the first on day 730, the second on day 685 and the twelfth
    // on day 235. The first one exists before `simulateDay` runs.
    if (next && daysAgo <= DAYS - wallets.length * DAYS_BETWEEN_WALLETS) {
      builder.goTo(daysAgo);
      const wallet = builder.addWallet(next[0]);
      simulateDeposit(builder, wallet);
      wallets.push(wallet);
    }
    simulateDay(builder, wallets, daysAgo);
  }

  // Relies on the order of `WALLETS`, where BTC is first and USDT third.
  const [bitcoin, , tether] = wallets;
  if (bitcoin && tether) {
    for (const [index, status] of LAST_WITHDRAWALS.entries()) {
      // Runs from 0.3 to 0.1 days before midnight, after the last simulated spending at 0.4. Each
      // total of 20 USDT includes the fee of 2.
      builder.goTo(0.3 - index * 0.05);
      builder.withdraw(tether, "20", status);
    }
    builder.setLimit(bitcoin, "daily", "0.5");
    builder.setLimit(bitcoin, "monthly", "5");
    builder.setLimit(tether, "daily", "5000");
    builder.addPayLink(bitcoin, "robin");
  }
  builder.goTo(0.01);
  // The only active session, about 14 minutes before midnight. The simulated ones are all ended or
  // blocked.
  builder.signIn(LAPTOP, "203.0.113.10", "Zurich", "active");

  const account = builder.finish();
  // Keeps the last 300 entries of the feed.
  account.feed = account.feed.slice(-FEED_LENGTH);
  account.profile.referrals_count = 7;
  account.flags.is_verified = true;
  account.data = [
    {
      id: "life-person",
      status: "verified",
      type: "personal",
      data: { first_name: "Robin", last_name: "Keller", birthday: "1990-05-17" },
    },
    {
      id: "life-address",
      status: "verified",
      type: "address",
      data: { country: "Switzerland", city: "Zurich", street: "Seestrasse 12", index: "8002" },
    },
  ];
  return account;
}
