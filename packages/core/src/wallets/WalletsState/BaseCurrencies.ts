import { computed, makeObservable } from "mobx";
import type { AccountStoreService } from "../../account";

/** What the user counts in. Nothing while the account is being loaded. */
export class BaseCurrencies {
  constructor(private readonly root: { readonly accountStore: Pick<AccountStoreService, "state"> }) {
    makeObservable(this, { crypto: computed, fiat: computed });
  }

  get crypto(): string | undefined {
    return this.root.accountStore.state?.result?.base_crypto;
  }

  get fiat(): string | undefined {
    return this.root.accountStore.state?.result?.base_fiat;
  }
}
