import { useMemo } from "react";
import { useRoot } from "../../root/useRoot";
import type { AccountInfo, AccountStoreService } from "./AccountStoreService";

/** Use this in observer components. Returns the same object until the account changes. */
export function useAccountState(): {
  account: AccountInfo | undefined;
  update: AccountStoreService["update"];
} {
  const { accountStore } = useRoot();
  const { account } = accountStore;
  return useMemo(
    () => ({ account, update: (params) => accountStore.update(params) }),
    [account, accountStore],
  );
}
