import type { CryptoCurrency } from "api";
import type { CurrencyStoreImpl } from "common";
import { useRoot } from "core";
import { observable, runInAction } from "mobx";
import { useState } from "react";

interface Root {
  readonly currencyStore: Pick<CurrencyStoreImpl, "refreshCryptoCurrencies">;
}

function createCryptoCurrencies(root: Root) {
  const isLoading = observable.box(false);
  const byCode = observable.box<ReadonlyMap<string, CryptoCurrency>>(new Map(), { deep: false });
  const timeoutErrorBox = observable.box<boolean | undefined>(undefined);
  return {
    async loadCryptoCurrencies(): Promise<void> {
      runInAction(() => isLoading.set(true));
      try {
        const currencies = await root.currencyStore.refreshCryptoCurrencies();
        runInAction(() => {
          if (currencies.success) {
            byCode.set(new Map(currencies.right.map((currency) => [currency.code, currency])));
          } else {
            timeoutErrorBox.set(true);
          }
        });
      } finally {
        runInAction(() => isLoading.set(false));
      }
    },
    areCryptoCurrenciesLoading: () => isLoading.get(),
    getCryptoCurrency: (code: string) => byCode.get().get(code),
    /** Becomes true when loading fails. The screen must then offer a retry and reset this value. */
    timeoutErrorBox,
  };
}

/** Stores the crypto currencies that a screen has loaded. The screen has to start each load itself. */
export function useCryptoCurrencies() {
  const root = useRoot();
  const [currencies] = useState(() => createCryptoCurrencies(root));
  return currencies;
}
