import { ErrorRecognizerStatic, showError, useRoot } from "core";
import { useAppNavigation, useCloseWhenBackgrounded, useCloseWhenCovered } from "../../../appNavigation";
import { useChangeWithTwoFaState } from "../../../parts";
import { useConfirmPinTexts, useSecurePinTextsNew } from "../../../parts/PinScreen";

/** Replaces the PIN. The server checks the old PIN again. */
export function useChangePin(oldPin: string) {
  const root = useRoot();
  const { flashMessage, tovrinWalletJsonRpcClient } = root;
  const appNavigation = useAppNavigation();
  const create = useSecurePinTextsNew();
  const confirm = useConfirmPinTexts();
  useCloseWhenCovered();
  // Close this screen when the user leaves the app, because someone who picks up the phone later hasn't entered the old
  // PIN.
  useCloseWhenBackgrounded();
  const leave = () => appNavigation.backTo("ListSecuritySettings");
  const attempts = useChangeWithTwoFaState({
    doneText: "createPinScreen.successMessage",
    onDone() {
      leave();
      flashMessage.showMessage({ title: "createPinScreen.successMessage", variant: "success" });
    },
    onError(error) {
      showError(root, error);
      // Leave if the old PIN was wrong, because the user can't correct it here. Also leave if the answer was lost,
      // because the old PIN may no longer be valid.
      if (error.unansweredCall === "sent" || ErrorRecognizerStatic.getPinError(error)) {
        leave();
      }
      return true;
    },
  });
  const onSuccess = (pin: string) =>
    attempts.send(() => tovrinWalletJsonRpcClient.call("accounts.pin.set", { old_pin: oldPin, pin }));
  return {
    isSaving: attempts.isSending,
    onSuccess,
    screenTexts: { create, confirm: { ...confirm, backText: "" } },
  };
}
