import { useMemo } from "react";
import { useRoot } from "../../root/useRoot";
import type { AccountInfo, AccountStoreService } from "./AccountStoreService";

/** For observing views: the record changes only with its contents. */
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
