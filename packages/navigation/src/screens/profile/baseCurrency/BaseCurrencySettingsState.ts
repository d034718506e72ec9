/*
 * Supplies the currency picker with a selected currency, a searchable list of the others, and a
 * way to load and select them. The base class does the searching on top of `_all` and `current`,
 * which the crypto and fiat subclasses derive from the stores in `root`. `refresh` only fills
 * those stores; the computed lists then follow them. Selecting updates the account, from which
 * `current` is read back.
 */
import { keepMeaningfulDigitsInFiat } from "common";
import { LoadFailureFlag, type Root } from "core";
import { actionBound, computed, makeObservable, observableRef } from "mobx";

export interface BaseCurrencyItem {
  code: string;
  name: string;
  /** The price of one unit, or `undefined` if it is unknown. */
  price?: string;
}

/** The currencies in which the app can show the total of the user's wallets. One of them is selected. */
export abstract class BaseCurrencySettingsState {
  filter = "";
  /**
   * The callback is true while there is no list at all.
   */
  readonly loadFailureFlag = new LoadFailureFlag(() => !this._all);

  constructor(protected readonly root: Root) {
    makeObservable<this, "_all">(this, {
      filter: observableRef,
      setFilter: actionBound,
      current: computed,
      others: computed,
      _all: computed,
    });
  }

  abstract get current(): BaseCurrencyItem | undefined;
  abstract refresh(): Promise<void>;
  abstract select(code: string): ReturnType<Root["accountStore"]["update"]>;
  protected abstract get _all(): readonly BaseCurrencyItem[] | undefined;

  /** All currencies that match the search, except the current one. */
  get others(): readonly BaseCurrencyItem[] | undefined {
    const query = this.filter.trim().toLowerCase();
    // With no current item this is `undefined`, which equals no code, so nothing is left out.
    const current = this.current?.code;
    // An empty query matches every item, because each string includes "".
    return this._all?.filter(
      ({ code, name }) => code !== current && [code, name].some((text) => text.toLowerCase().includes(query)),
    );
  }

  setFilter(filter: string): void {
    this.filter = filter;
  }
}

export class BaseCryptoSettingsBindingState extends BaseCurrencySettingsState {
  get current(): BaseCurrencyItem | undefined {
    const code = this.root.accountStore.account?.base_crypto;
    return this._all?.find((item) => item.code === code);
  }

  /** Returns the currencies with their prices, starting with those for which the user has a wallet. */
  protected get _all(): readonly BaseCurrencyItem[] | undefined {
    const { accountStore, currenciesRateStore, currencyStore, walletStore } = this.root;
    const fiat = accountStore.account?.base_fiat;
    // As a number this is 1 or 0, so sorting by b minus a puts owned currencies first. The sort is
    // stable: A, B (owned), C becomes B, A, C.
    const isOwned = ({ code }: { code: string }) => walletStore.getWalletsByCode(code).length > 0;
    const currencies = currencyStore.getCryptoCurrencies();
    return (
      currencies &&
      [...currencies]
        .sort((a, b) => Number(isOwned(b)) - Number(isOwned(a)))
        .map(({ code, name }) => {
          const rate = fiat && currenciesRateStore.getRate(code, fiat)?.rate;
          return { code, name, price: rate && `${keepMeaningfulDigitsInFiat(rate)} ${fiat}` };
        })
    );
  }

  readonly refresh = async (): Promise<void> => {
    const { accountStore, currenciesRateStore, currencyStore } = this.root;
    // Read before the first await, so one run asks for all rates in the same fiat currency.
    const fiat = accountStore.account?.base_fiat;
    this.loadFailureFlag.clear();
    const currencies = await currencyStore.refreshCryptoCurrencies();
    // The rate requests are built from the loaded codes, so the list has to come first. If it
    // fails, or no base fiat is known, only the list's own answer reaches the flag.
    const rates =
      currencies.success && fiat
        ? await currenciesRateStore.batchRefreshRates(
            currencies.right.map(({ code }) => ({ from: code, to: fiat })),
          )
        : [];
    this.loadFailureFlag.follow(currencies, ...rates);
  };

  select(code: string) {
    return this.root.accountStore.update({ base_crypto: code });
  }
}

export class BaseFiatSettingsBindingState extends BaseCurrencySettingsState {
  get current(): BaseCurrencyItem | undefined {
    const code = this.root.accountStore.account?.base_fiat;
    return this._all?.find((item) => item.code === code);
  }

  protected get _all(): readonly BaseCurrencyItem[] | undefined {
    return this.root.currencyStore.getFiatCurrencies();
  }

  readonly refresh = async (): Promise<void> => {
    this.loadFailureFlag.clear();
    this.loadFailureFlag.follow(await this.root.currencyStore.refreshFiatCurrencies());
  };

  select(code: string) {
    return this.root.accountStore.update({ base_fiat: code });
  }
}
