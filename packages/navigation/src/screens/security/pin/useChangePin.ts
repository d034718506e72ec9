import { success } from "common";
import { ErrorRecognizerStatic, showError, useRoot } from "core";
import { useAppNavigation, useCloseInBackground, useCloseWhenCovered } from "../../../appNavigation";
import { useAttempts } from "../../../parts";
import { useConfirmPinTexts, useSecurePinTextsNew } from "../../../parts/PinScreen";

/** Puts a new PIN in the place of the old one, which the server wants to see again. */
export function useChangePin(oldPin: string) {
  const root = useRoot();
  const way = useAppNavigation();
  const create = useSecurePinTextsNew();
  const confirm = useConfirmPinTexts();
  useCloseWhenCovered();
  // Whoever comes later has not typed the old one.
  useCloseInBackground();
  const attempts = useAttempts<unknown>("new PIN", {
    onDone: () => way.backTo("ListSecuritySettings"),
    isResultShownElsewhere: () => true,
  });
  const onSuccess = (pin: string) =>
    attempts.send(async () => {
      const { flashMessage, tovrinWalletJsonRpcClient } = root;
      const answer = await tovrinWalletJsonRpcClient.call("accounts.pin.set", { old_pin: oldPin, pin });
      // Told at once: the user may have left.
      if (answer.success) {
        flashMessage.showMessage({ title: "createPinScreen.successMessage", variant: "success" });
        return answer;
      }
      if (answer.left.unansweredCall === "sent") {
        // Which of the two holds now, the first question tells.
        flashMessage.showMessage({ title: "errors.unansweredChange", variant: "danger" });
        return success();
      }
      showError(root, answer.left);
      // Changed elsewhere since: no further attempt with the old one would succeed.
      return ErrorRecognizerStatic.getPinError(answer.left) ? success() : answer;
    });
  return {
    isSaving: attempts.isSending,
    onSuccess,
    screenTexts: { create, confirm: { ...confirm, backText: "" } },
  };
}
