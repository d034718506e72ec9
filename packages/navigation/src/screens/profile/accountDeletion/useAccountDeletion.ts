import type { TwoFaProof } from "api";
import { useRoot } from "core";
import { useMemo } from "react";

/** Deletes the account, and leaves the app as after a sign-out. */
export function useAccountDeletion() {
  const { authHelper, flashMessage, tovrinWalletJsonRpcClient } = useRoot();
  return useMemo(
    () => ({
      send: (proof?: TwoFaProof) => tovrinWalletJsonRpcClient.call("accounts.delete", { ...proof }),
      onDone: () => {
        flashMessage.showMessage({ title: "deleteAccount.success", variant: "success" });
        void authHelper.signOut({ local: true, reason: "Account deleted" });
      },
    }),
    [authHelper, flashMessage, tovrinWalletJsonRpcClient],
  );
}
