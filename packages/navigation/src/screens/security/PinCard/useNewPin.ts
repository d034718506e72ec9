import { showError, useRoot } from "core";
import { useOneAtATime } from "../../../helpers";
import { useConfirmPinTexts, useSecurePinTextsNew } from "../../../helpers/PinScreen";
import { useSecuritySteps } from "../steps";

/** Puts a new PIN in the place of the old one, which the server wants to see again. */
export function useNewPin(oldPin: string) {
  const root = useRoot();
  const steps = useSecuritySteps();
  const create = useSecurePinTextsNew();
  const confirm = useConfirmPinTexts();
  const [onSuccess, isSaving] = useOneAtATime(async (pin: string) => {
    const { flashMessage, tovrinWalletJsonRpcClient } = root;
    const answer = await tovrinWalletJsonRpcClient.call("accounts.pin.set", { old_pin: oldPin, pin });
    if (answer.success) {
      flashMessage.showMessage({ title: "createPinScreen.successMessage", variant: "success" });
      steps.leave("focusedPin");
    } else if (answer.left.unansweredCall === "sent") {
      // Which of the two holds now, the first question tells.
      flashMessage.showMessage({ title: "errors.unansweredChange", variant: "danger" });
      steps.leave("focusedPin");
    } else {
      showError(root, answer.left);
    }
  });
  return { isSaving, onSuccess, screenTexts: { create, confirm: { ...confirm, backText: "" } } };
}
