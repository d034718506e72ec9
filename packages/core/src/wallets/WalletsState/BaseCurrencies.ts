/*
 * Exposes the account's two base currencies as MobX computed values, which are `undefined` without
 * an account.
 */
import { computed, makeObservable } from "mobx";
import type { AccountStoreService } from "../../account";

/** What the user counts in. */
export class BaseCurrencies {
  constructor(private readonly root: { readonly accountStore: Pick<AccountStoreService, "account"> }) {
    // Observers of one currency don't re-run when only the other one changes.
    makeObservable(this, { crypto: computed, fiat: computed });
  }

  get crypto(): string | undefined {
    return this.root.accountStore.account?.base_crypto;
  }

  get fiat(): string | undefined {
    return this.root.accountStore.account?.base_fiat;
  }
}
