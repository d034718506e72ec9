import { showError, useRoot } from "core";
import { useCallback, useRef, useState } from "react";
import { useConfirmPinTexts, useSecurePinTextsNew } from "../../../helpers/PinScreen";
import { useSecuritySteps } from "../steps";

/** Puts a new PIN in the place of the old one, which the server wants to see again. */
export function useNewPin(oldPin: string) {
  const root = useRoot();
  const steps = useSecuritySteps();
  const create = useSecurePinTextsNew();
  const confirm = useConfirmPinTexts();
  const isBusy = useRef(false);
  const [isSaving, setSaving] = useState(false);
  const onSuccess = useCallback(
    async (pin: string) => {
      if (isBusy.current) {
        return;
      }
      isBusy.current = true;
      setSaving(true);
      const { flashMessage, tovrinWalletJsonRpcClient } = root;
      const answer = await tovrinWalletJsonRpcClient.call("accounts.pin.set", { old_pin: oldPin, pin });
      isBusy.current = false;
      setSaving(false);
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
    },
    [root, steps, oldPin],
  );
  return { isSaving, onSuccess, screenTexts: { create, confirm: { ...confirm, backText: "" } } };
}
