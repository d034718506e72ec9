import { success } from "common";
import { ErrorRecognizerStatic, showError, useRoot } from "core";
import { useAppNavigation, useCloseWhenBackgrounded, useCloseWhenCovered } from "../../../appNavigation";
import { useChangeWithTwoFaState } from "../../../parts";
import { useConfirmPinTexts, useSecurePinTextsNew } from "../../../parts/PinScreen";

/** Replaces the PIN. The server checks the old PIN again. */
export function useChangePin(oldPin: string) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const create = useSecurePinTextsNew();
  const confirm = useConfirmPinTexts();
  useCloseWhenCovered();
  // Close this screen when the user leaves the app, because someone who picks up the phone later hasn't entered the old
  // PIN.
  useCloseWhenBackgrounded();
  const attempts = useChangeWithTwoFaState<unknown>({
    onDone: () => appNavigation.backTo("ListSecuritySettings"),
    isResultShownElsewhere: true,
  });
  const onSuccess = (pin: string) =>
    attempts.send(async () => {
      const { flashMessage, tovrinWalletJsonRpcClient } = root;
      const answer = await tovrinWalletJsonRpcClient.call("accounts.pin.set", { old_pin: oldPin, pin });
      // Show the message here, because `onDone` isn't called if the user has left the screen.
      if (answer.success) {
        flashMessage.showMessage({ title: "createPinScreen.successMessage", variant: "success" });
        return answer;
      }
      if (answer.left.unansweredCall === "sent") {
        // Either the old or the new PIN is valid now. Users will find out which one the next time the app asks for it.
        flashMessage.showMessage({ title: "errors.unansweredChange", variant: "danger" });
        return success();
      }
      showError(root, answer.left);
      // If the server rejects the old PIN, leave the screen as if the change had succeeded, because the user can't
      // correct the old PIN here.
      return ErrorRecognizerStatic.getPinError(answer.left) ? success() : answer;
    });
  return {
    isSaving: attempts.isSending,
    onSuccess,
    screenTexts: { create, confirm: { ...confirm, backText: "" } },
  };
}
