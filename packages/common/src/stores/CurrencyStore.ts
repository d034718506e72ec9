/*
 * Keeps two separate lists from the server, crypto and fiat currencies, each also indexed by
 * currency code. A refresh goes through `load`, which hands a successful result to the publisher
 * of the matching list, and the getters read those lists as MobX observables. Until a first
 * refresh has succeeded, and again after `reset`, the list getters return `undefined`, so a caller
 * can tell "not loaded" from "empty".
 */
import type { CryptoCurrency, FiatCurrency } from "api";
import { action, makeObservable } from "mobx";
import type { Either, LoadOptions } from "../basics";
import type { JsonRpcCaller } from "../connection";
import { load } from "./load";
import { ServerRecordList } from "./ServerRecordList";

export class CurrencyStoreImpl {
  private readonly _crypto = new ServerRecordList<CryptoCurrency>(({ code }) => code);
  private readonly _fiat = new ServerRecordList<FiatCurrency>(({ code }) => code);

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable(this, { reset: action });
  }

  refreshCryptoCurrencies(options?: LoadOptions): Promise<Either<CryptoCurrency[]>> {
    // The list's `startLoad()` is evaluated as an argument, before `load` sends the request.
    // Overlapping refreshes are therefore ranked by when they started, not by when their answers
    // arrive.
    return load(
      (callOptions) => this.root.tovrinWalletJsonRpcClient.call("currencies.crypto.list", {}, callOptions),
      this._crypto.startLoad(),
      options,
    );
  }

  /** The same as `refreshCryptoCurrencies`, because the regular list already contains the extra details. */
  refreshCryptoCurrenciesExtra(options?: LoadOptions): Promise<Either<CryptoCurrency[]>> {
    return this.refreshCryptoCurrencies(options);
  }

  refreshFiatCurrencies(options?: LoadOptions): Promise<Either<FiatCurrency[]>> {
    return load(
      (callOptions) => this.root.tovrinWalletJsonRpcClient.call("currencies.fiat.list", {}, callOptions),
      this._fiat.startLoad(),
      options,
    );
  }

  /** Most popular first. */
  getCryptoCurrencies(): CryptoCurrency[] | undefined {
    return this._crypto.current;
  }

  getFiatCurrencies(): FiatCurrency[] | undefined {
    return this._fiat.current;
  }

  getCryptoCurrency(code?: string): CryptoCurrency | undefined {
    return this._crypto.get(code);
  }

  getFiatCurrency(code?: string): FiatCurrency | undefined {
    return this._fiat.get(code);
  }

  reset(): void {
    this._crypto.reset();
    this._fiat.reset();
  }
}
