import { RateHistoryPeriod, type RatePoint } from "api";
import { type Disposer, getHistoryItemChange } from "common";
import { CurrencyHistoryRefresher, type Root } from "core";

/**
 * The prices of the two currencies in the exchange form, now and over the last month. Only wide windows have room for
 * them.
 */
export class CurrencyPrices {
  private readonly _refresher: CurrencyHistoryRefresher;
  private _stopLoad?: Disposer;

  constructor(
    private readonly root: Pick<Root, "accountStore" | "currenciesRateHistoryStore" | "currenciesRateStore">,
  ) {
    this._refresher = new CurrencyHistoryRefresher(root);
  }

  /**
   * Returns the price of a currency and its history over the last month, or `undefined` until both have been loaded.
   * The history is empty if the server has none, or if the request for it has failed.
   */
  get(code: string | undefined) {
    const { accountStore, currenciesRateHistoryStore, currenciesRateStore } = this.root;
    const fiat = accountStore.account?.base_fiat;
    if (code === undefined || fiat === undefined) {
      return undefined;
    }
    const rate = currenciesRateStore.getRate(code, fiat);
    const loaded = currenciesRateHistoryStore.getLatestHistoryRes(code, fiat, RateHistoryPeriod.Month);
    const history: RatePoint[] | undefined = loaded && (loaded.success ? loaded.right : []);
    return rate && history
      ? { rate: rate.rate, fiat, history, diff: getHistoryItemChange([...history, rate], true) }
      : undefined;
  }

  activateRateHistoryLoad(): void {
    this._refresher.activate();
  }

  deactivateRateHistoryLoad(): void {
    this._refresher.deactivate();
  }

  load(codes: readonly string[]): void {
    this.stop();
    this._refresher.setStaleCodes(codes);
    this._stopLoad = this._refresher.subscribe();
  }

  stop(): void {
    this._stopLoad?.();
  }
}
