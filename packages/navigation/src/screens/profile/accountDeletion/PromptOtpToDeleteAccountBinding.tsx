/*
 * Asks for the two-factor code that confirms the deletion. It sends through the same
 * useDeleteAccount function as the confirmation prompt, but here with the proof.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { useTwoFaConfirmedChange } from "../../../parts";
import { CARD, MODAL, SubmitOtpScreen } from "../../../parts/SubmitOtp";
import { useDeleteAccount } from "./useDeleteAccount";

export const PromptOtpToDeleteAccountBinding = observer(function PromptOtpToDeleteAccountBinding() {
  const { location } = useRoot();
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  // The method has to name the call that useDeleteAccount makes. The result is spread into the
  // screen first, so the props written after it win.
  const confirmation = useTwoFaConfirmedChange({ method: "accounts.delete", send: useDeleteAccount() });
  return (
    <SubmitOtpScreen
      {...confirmation}
      layout={isWide ? MODAL : CARD}
      titleText={strings["promptOtpToDeleteAccount.title"]}
      onCancel={useAppNavigation().back}
      onLinkPress={(link) => void location.open(link)}
    />
  );
});
