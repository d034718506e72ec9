import BigNumber from "bignumber.js";
import { formatCryptoValue, fromISODateString, type LoadOptions } from "common";
import type { Root } from "core";
import dayjs from "dayjs";
import { makeObservable, observableRef, runInAction } from "mobx";
import type { Invitation } from "./invitations";

type AffiliateRoot = Pick<
  Root,
  | "accountStore"
  | "currencyStore"
  | "tovrinWalletJsonRpcClient"
  | "walletStore"
  | "walletTransactionsRequestHelper"
>;

const REWARD_CURRENCY = "ZRQ";

/** The code for the user's invitation links, the number of friends who have joined, and the rewards for them. */
export class AffiliateProgramBindingState {
  private _isLoading = true;
  private _advertId = "";
  /** `undefined` until the app has found a reward from the last month. */
  private _earnings?: { lastWeek: BigNumber; lastMonth: BigNumber } = undefined;

  constructor(private readonly root: AffiliateRoot) {
    makeObservable<this, "_isLoading" | "_advertId" | "_earnings">(this, {
      _isLoading: observableRef,
      _advertId: observableRef,
      _earnings: observableRef,
    });
  }

  /** Only true during the first load. */
  get isLoading(): boolean {
    return this._isLoading;
  }

  /** Empty until it has been loaded. */
  get advertId(): string {
    return this._advertId;
  }

  /**
   * Returns the invitation link, or `undefined` while the user's code is being loaded for the first time. If that fails,
   * the link has no code. It still works, but the user doesn't get a reward.
   */
  getLink({ page }: Invitation): string | undefined {
    return this._advertId || !this._isLoading ? page + this._advertId : undefined;
  }

  /** The number of friends who have joined. */
  get referrals(): number {
    return this.root.accountStore.account?.referrals_count ?? 0;
  }

  get lastWeekEarnings(): string {
    return this._format(this._earnings?.lastWeek);
  }

  get lastMonthEarnings(): string {
    return this._format(this._earnings?.lastMonth);
  }

  get haveStatistic(): boolean {
    return this.referrals > 0 || this._earnings !== undefined;
  }

  /** Returns whether the user's code and their rewards have been loaded. */
  async init(options: LoadOptions): Promise<boolean> {
    const [, hasAdvertId, hasRewards] = await Promise.all([
      this.root.currencyStore.refreshCryptoCurrencies(options),
      this._getAdvertId(options),
      this._getStatistics(options),
    ]);
    if (!options.signal?.aborted) {
      runInAction(() => {
        this._isLoading = false;
      });
    }
    return hasAdvertId && hasRewards;
  }

  private async _getAdvertId(options: LoadOptions): Promise<boolean> {
    const answer = await this.root.tovrinWalletJsonRpcClient.call("accounts.advert_code", {}, options);
    if (answer.success) {
      runInAction(() => {
        this._advertId = answer.right.advert_code;
      });
    }
    return answer.success;
  }

  private async _getStatistics(options: LoadOptions): Promise<boolean> {
    const { walletStore, walletTransactionsRequestHelper } = this.root;
    if (!walletStore.isLoaded()) {
      await walletStore.refreshWallets(options);
    }
    const now = dayjs();
    const rewards = await walletTransactionsRequestHelper.getNext(
      new Set(walletStore.getWallets()?.map(({ id }) => id)),
      "referral_incoming",
      undefined,
      { from: now.subtract(1, "month").valueOf(), to: now.valueOf() },
      options,
    );
    if (rewards.success && rewards.right.items.length > 0) {
      const { items } = rewards.right;
      const weekAgo = now.subtract(1, "week").valueOf();
      runInAction(() => {
        this._earnings = {
          lastWeek: addUp(items.filter(({ createdAt }) => fromISODateString(createdAt) > weekAgo)),
          lastMonth: addUp(items),
        };
      });
    }
    return rewards.success && walletStore.isLoaded();
  }

  private _format(earnings = new BigNumber(0)): string {
    const currency = this.root.currencyStore.getCryptoCurrency(REWARD_CURRENCY);
    return `${formatCryptoValue(earnings, currency?.decimals)} ${REWARD_CURRENCY}`;
  }
}

function addUp(rewards: { amount: string }[]): BigNumber {
  return rewards.reduce((sum, { amount }) => sum.plus(amount), new BigNumber(0));
}
