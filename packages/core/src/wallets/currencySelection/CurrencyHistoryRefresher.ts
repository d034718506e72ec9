import { RateHistoryPeriod } from "api";
import type { CurrenciesRateHistoryStoreImpl, CurrenciesRateStoreService, Disposer } from "common";
import { action, actionBound, computed, makeObservable, observableRef, when } from "mobx";
import type { AccountStoreService } from "../../account";

export interface CurrencyHistoryRoot {
  readonly accountStore: Pick<AccountStoreService, "account">;
  readonly currenciesRateStore: Pick<CurrenciesRateStoreService, "batchRefreshRates">;
  readonly currenciesRateHistoryStore: Pick<CurrenciesRateHistoryStoreImpl, "refreshLatestHistoryBatched">;
}

/**
 * Loads the rates for the charts in currency pickers and in the exchange form. `subscribe` waits until the currencies
 * are known and `activate` has been called, and then loads the rates once.
 */
export class CurrencyHistoryRefresher {
  private _loadHistoryActivated = false;
  private _staleCodes: ReadonlySet<string> = new Set();
  private _doNotRefreshRates = false;

  constructor(private readonly root: CurrencyHistoryRoot) {
    makeObservable<this, "_loadHistoryActivated" | "_staleCodes" | "_isDue">(this, {
      _loadHistoryActivated: observableRef,
      _staleCodes: observableRef,
      _isDue: computed,
      setStaleCodes: actionBound,
      activate: action,
      deactivate: action,
    });
  }

  setStaleCodes(codes: readonly string[]): void {
    this._staleCodes = new Set(codes);
  }

  /** Call this if the user can see the rates. */
  activate(): void {
    this._loadHistoryActivated = true;
  }

  deactivate(): void {
    this._loadHistoryActivated = false;
  }

  subscribe({ doNotRefreshRates = false }: { doNotRefreshRates?: boolean } = {}): Disposer {
    this._doNotRefreshRates = doNotRefreshRates;
    return this.refreshHistoryOnDataChange();
  }

  refreshHistoryOnDataChange(): Disposer {
    return when(
      () => this._isDue,
      () => this._refresh(),
    );
  }

  private get _isDue(): boolean {
    return this._loadHistoryActivated && this._staleCodes.size > 0 && this._fiat !== undefined;
  }

  private get _fiat(): string | undefined {
    return this.root.accountStore.account?.base_fiat;
  }

  private _refresh(): void {
    const fiat = this._fiat;
    if (fiat === undefined) {
      return;
    }
    const codes = this._staleCodes;
    this.setStaleCodes([]);
    // Ignore errors here. Without a history, there is just no chart, and the store keeps the previous rates.
    void this.root.currenciesRateHistoryStore.refreshLatestHistoryBatched(
      codes,
      fiat,
      RateHistoryPeriod.Month,
    );
    if (!this._doNotRefreshRates) {
      void this.root.currenciesRateStore.batchRefreshRates(
        Array.from(codes, (code) => ({ from: code, to: fiat })),
      );
    }
  }
}
