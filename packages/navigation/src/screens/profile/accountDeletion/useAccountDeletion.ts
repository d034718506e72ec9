import type { TwoFaProof } from "api";
import { useRoot } from "core";
import { useMemo } from "react";

/** Deletes the account, and leaves the app as after a sign-out. */
export function useAccountDeletion() {
  const { authHelper, flashMessage, tovrinWalletJsonRpcClient } = useRoot();
  return useMemo(
    () => ({
      async send(proof?: TwoFaProof) {
        const answer = await tovrinWalletJsonRpcClient.call("accounts.delete", { ...proof });
        if (answer.success) {
          // Also for who has left: nobody may go on with an account that is gone.
          flashMessage.showMessage({
            title: "deleteAccount.success",
            variant: "success",
            staysAfterSignOut: true,
          });
          void authHelper.signOut({ local: true, reason: "Account deleted" });
        }
        return answer;
      },
      onDone: () => {},
    }),
    [authHelper, flashMessage, tovrinWalletJsonRpcClient],
  );
}
