import type { TwoFaProof } from "api";
import { useRoot } from "core";

/** Also signs out who has left meanwhile: nobody may go on with an account that is gone. */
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
