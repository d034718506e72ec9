import type { DecimalText, SessionContext, TransactionType, Wallet, WithdrawalStatus } from "api";
import { type Clock, ServerTime } from "../clock";
import { RecordedTraffic } from "../control/RecordedTraffic";
import { createBlankAccount } from "../domain/accounts";
import { generateAddress } from "../domain/addresses";
import { getHistory } from "../domain/history";
import { deposit, record } from "../domain/ledger";
import { decimal, roundDown, subtract } from "../domain/money";
import { notifyUser } from "../domain/notificationFeed";
import type { FeedMessage } from "../domain/notificationFeedTexts";
import { findRate } from "../domain/rates";
import { addSession } from "../domain/sessions";
import { switchOnTwoFa } from "../domain/twoFa";
import { addWallet, getCurrency } from "../domain/wallets";
import { setWithdrawalStatus, startWithdrawal } from "../domain/withdrawals";
import type { Server } from "../Server";
import {
  type AccountState,
  DEFAULT_NUMERIC_SETTINGS,
  hashText,
  SeededRandom,
  type SessionState,
} from "../state";
import { createInitialServerConfig } from "./serverConfig";

const DAY = 24 * 3600 * 1000;

/** A clock that `AccountBuilder` moves through the account's history. Its timers never fire. */
class BuilderClock implements Clock {
  time = 0;

  now(): number {
    return this.time;
  }
  setTimeout(): void {}
  clearTimeout(): void {}
}

/** Generates consecutive ids such as "demo-1" and "demo-2", so that tests can refer to them. */
class SequentialIdRandom extends SeededRandom {
  private count = 0;

  constructor(private readonly name: string) {
    super({ random: hashText(name) });
  }

  override id(): string {
    this.count += 1;
    return `${this.name}-${this.count}`;
  }
}

/**
 * Creates an account with a history. Most methods run the server's usual code, with the clock set to a time in the
 * past.
 */
export class AccountBuilder {
  readonly account: AccountState;
  readonly random: SeededRandom;
  private readonly clock = new BuilderClock();
  /** A copy of the server with the initial settings. */
  readonly server: Server;
  /** The last midnight (UTC). All events happen before it, so that the history stays the same all day. */
  private readonly end: number;

  constructor(server: Server, name: string, fullName: string) {
    this.random = new SequentialIdRandom(name);
    const time = new ServerTime(this.clock);
    this.server = {
      ...server,
      config: createInitialServerConfig(server.time.now()),
      numbers: DEFAULT_NUMERIC_SETTINGS,
      random: this.random,
      time,
      hasLiveRates: false,
      connections: new Set(),
      records: new RecordedTraffic(time, () => {}),
    };
    this.end = Math.floor(server.time.now() / DAY) * DAY;
    this.account = createBlankAccount(
      { id: name, user_id: name, name: fullName, email: `${name}@example.com` },
      name,
      name.toUpperCase(),
    );
    this.account.pin.value = "1234";
  }

  /**
   * Moves the clock to a time before the last midnight. Add records of the same kind, such as transactions, in
   * chronological order.
   */
  goTo(daysAgo: number): void {
    this.clock.time = this.end - Math.round(daysAgo * DAY);
  }

  /** Allows the next record to be older than the previous one. Call this before adding records of another kind. */
  resetTimestamps(): void {
    this.account.lastStamp = 0;
  }

  addWallet(currency: string): Wallet {
    return addWallet(this.server, this.account, currency);
  }

  receive(wallet: Wallet, amount: DecimalText, type?: TransactionType): void {
    deposit(this.server, this.account, wallet, amount, type);
  }

  exchange(from: Wallet, to: Wallet, amount: DecimalText): void {
    const age = this.end - this.clock.time;
    const rate = findRate(this.server, from.currency, to.currency, age) ?? "1";
    const { decimals = 0 } = getCurrency(this.server, to.currency);
    record(this.server, this.account, {
      type: "exchange",
      from_wallet_id: from.id,
      from_currency: from.currency,
      from_amount: amount,
      to_wallet_id: to.id,
      to_currency: to.currency,
      to_amount: roundDown(decimal(amount).times(rate), decimals),
      front_info: { rate },
    });
  }

  /** `total` includes the fee. */
  withdraw(wallet: Wallet, total: DecimalText, status: WithdrawalStatus, comment?: string): void {
    const { server, account, random } = this;
    const fees = server.config.fees.find(({ currency }) => currency === wallet.currency);
    const { network = "", fees: [fee = "0"] = [] } = fees ?? {};
    const id = random.id();
    startWithdrawal(server, account, {
      id,
      walletId: wallet.id,
      amount: subtract(total, fee),
      fee,
      address: generateAddress(random, network),
      network,
      isFree: false,
      comment,
      createdAt: this.clock.time,
    });
    const transaction = getHistory(account).get(id);
    if (!transaction || status === "created" || status === "confirmed") {
      return;
    }
    if (status === "canceled") {
      transaction.info = { withdraw: { status } };
      deposit(server, account, wallet, total, "rollback");
    } else {
      setWithdrawalStatus(server, account, transaction, status);
    }
  }

  signIn(context: SessionContext, ip: string, city: string, status: SessionState["status"]): void {
    const visitor = { ip, deviceId: `${this.account.profile.id}-${context.device_name}`, context };
    addSession(this.server, this.account, visitor, status).city = city;
  }

  notifyUser(message: FeedMessage, values: Record<string, string> = {}): void {
    notifyUser(this.server, this.account, message, values);
  }

  setLimit(wallet: Wallet, period: "daily" | "monthly", limit: DecimalText): void {
    const { id: wallet_id, currency } = wallet;
    this.account.limits.push({
      id: this.random.id(),
      wallet_id,
      currency,
      period,
      limit,
      isWaiting: false,
      activatedAt: this.clock.time,
      deactivatedAt: null,
      deletedAt: null,
    });
  }

  addPayLink(wallet: Wallet, code: string): void {
    const address = wallet.addresses[0]?.address ?? "";
    const { currency } = wallet;
    this.account.payLinks.push({ id: this.random.id(), code, address, currency, amount: "0" });
  }

  switchOnTwoFa(secret: string): void {
    switchOnTwoFa(this.server, this.account, secret, "common");
  }

  /** Returns the account. Its pending withdrawals stay as they are until a test or tool changes them. */
  finish(): AccountState {
    this.account.withdrawalSteps = [];
    this.account.lastStamp = this.end;
    return this.account;
  }
}
