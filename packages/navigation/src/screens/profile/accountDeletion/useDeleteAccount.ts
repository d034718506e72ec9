import type { TwoFaProof } from "api";
import { useRoot } from "core";

/**
 * Returns a function that deletes the account. It then signs the user out even if they have left the screen, because
 * the account no longer exists.
 */
export function useDeleteAccount() {
  const { authHelper, flashMessage, tovrinWalletJsonRpcClient } = useRoot();
  return async (proof?: TwoFaProof) => {
    const answer = await tovrinWalletJsonRpcClient.call("accounts.delete", { ...proof });
    if (answer.success) {
      flashMessage.showMessage({
        title: "deleteAccount.success",
        variant: "success",
        staysAfterSignOut: true,
      });
      void authHelper.signOut({ local: true, reason: "Account deleted" });
    }
    return answer;
  };
}
