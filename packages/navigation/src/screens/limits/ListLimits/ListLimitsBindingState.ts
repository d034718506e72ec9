/*
 * Loads the limits and derives two searchable lists from them. `refresh` stores the limits here,
 * and refreshes the currencies and wallets in the root's stores. The computed getters join the
 * three sources, and are recalculated if a source or a search text changes. The public getters are
 * arrow functions, so views can pass them on without losing `this`.
 */
import type { CryptoCurrency, WalletLimit } from "api";
import { TIMEOUT_ERROR } from "common";
import { createJsonRpcTimeoutErrorMessage, LoadFailureFlag, type Root } from "core";
import { computed, makeObservable, observableRef, runInAction } from "mobx";
import {
  toWalletLimitsItemDataList,
  toWalletLimitsItems,
  type WalletItemData,
  type WalletLimitsItemData,
} from "../limitItems";

type LimitsRoot = Pick<Root, "currencyStore" | "sentryLog" | "tovrinWalletJsonRpcClient" | "walletStore">;

/** The lists of wallets with and without limits. Each list has its own search. */
export class ListLimitsBindingState {
  /**
   * A function, because the answer changes: the lists are missing at first and present after a
   * successful load.
   */
  readonly loadFailureFlag = new LoadFailureFlag(() => !this._limitItems);
  private _limits?: readonly WalletLimit[] = undefined;
  private _limitSearch?: string = undefined;
  private _walletSearch?: string = undefined;

  constructor(private readonly root: LimitsRoot) {
    // The private names are given as a type argument, because `makeObservable` otherwise accepts
    // only public ones. `_limits` is observed by reference, so replace the array instead of
    // changing it.
    makeObservable<this, "_limits" | "_limitSearch" | "_walletSearch" | "_limitItems" | "_walletItems">(
      this,
      {
        _limits: observableRef,
        _limitSearch: observableRef,
        _walletSearch: observableRef,
        _limitItems: computed,
        _walletItems: computed,
      },
    );
  }

  /** `undefined` until everything has been loaded. */
  readonly getLimitItems = (): WalletLimitsItemData[] | undefined => this._limitItems;

  /** `undefined` until everything has been loaded. */
  readonly getWalletItems = (): WalletItemData[] | undefined => this._walletItems;

  readonly getLimitSearch = (): string | undefined => this._limitSearch;

  readonly getWalletSearch = (): string | undefined => this._walletSearch;

  /**
   * Looks through all loaded limits, so it also finds one that the search currently hides. Returns
   * `undefined` before loading or for an unknown ID.
   */
  readonly getLimit = (id: string): WalletLimit | undefined => this._limits?.find((limit) => limit.id === id);

  /** Sets the search text of the wallets with limits, of the wallets without limits, or of both lists. */
  setSearch(text: string, { searchLimits = false, searchWallets = false }): void {
    // A single action, so that observers never see only one of the two texts changed. A list that
    // isn't selected keeps its text.
    runInAction(() => {
      this._limitSearch = searchLimits ? text : this._limitSearch;
      this._walletSearch = searchWallets ? text : this._walletSearch;
    });
  }

  readonly refresh = async (signal?: AbortSignal): Promise<void> => {
    const { currencyStore, sentryLog, tovrinWalletJsonRpcClient, walletStore } = this.root;
    this.loadFailureFlag.clear();
    // The calls run in parallel, and nothing below runs until all three have finished.
    const results = await Promise.all([
      tovrinWalletJsonRpcClient.call("wallets.limits", {}, { signal }),
      currencyStore.refreshCryptoCurrencies({ signal }),
      walletStore.refreshWallets({ signal }),
    ]);
    const [limits] = results;
    // If the call fails, `_limits` keeps its last value, so lists that were loaded before stay in
    // view.
    if (limits.success) {
      // Code after an `await` is no longer part of an action, so the change needs its own.
      runInAction(() => {
        this._limits = limits.right.limits;
      });
    } else if (limits.left.kind === TIMEOUT_ERROR) {
      sentryLog.write(createJsonRpcTimeoutErrorMessage("[wallets.limits]"));
    }
    this.loadFailureFlag.follow(...results);
  };

  private get _limitItems(): WalletLimitsItemData[] | undefined {
    const currencies = this.root.currencyStore.getCryptoCurrencies();
    const wallets = this.root.walletStore.getWallets();
    return this._limits && currencies && wallets
      ? filterByName(toWalletLimitsItemDataList(this._limits, wallets, currencies), this._limitSearch)
      : undefined;
  }

  /** The wallets without limits. If one wallet of a currency has a limit, all wallets of that currency are left out. */
  private get _walletItems(): WalletItemData[] | undefined {
    const currencies = this.root.currencyStore.getCryptoCurrencies();
    const wallets = this.root.walletStore.getWallets();
    if (!this._limits || !currencies || !wallets) {
      return undefined;
    }
    // Uses all limits, not just those that match the search. Otherwise, searching the first list
    // would make limited wallets appear in the second.
    const limited = new Set(this._limits.map(({ currency }) => currency));
    return filterByName(
      toWalletLimitsItems(
        wallets.filter(({ currency }) => !limited.has(currency)),
        currencies,
      ),
      this._walletSearch,
    );
  }
}

/**
 * Compares only the currency's name, ignoring case and outer spaces: " BIT " finds "Bitcoin". A
 * missing or blank search keeps all items, because every name includes the empty text.
 */
function filterByName<Item extends { currency: Pick<CryptoCurrency, "name"> }>(
  items: Item[],
  search = "",
): Item[] {
  const text = search.trim().toLocaleLowerCase();
  return items.filter(({ currency }) => currency.name.toLocaleLowerCase().includes(text));
}
