import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { LgSendScreen } from "./LgSendScreen";
import { useSendForm } from "./useSendForm";

export const LargePromptOutputAddressBinding = observer(function LargePromptOutputAddressBinding(
  screen: ScreenProps<"PromptOutputAddress">,
) {
  const appNavigation = useAppNavigation();
  const form = useSendForm(screen, ({ feeChangeDisabled, ...next }, hasKeptFee) => {
    if (hasKeptFee) {
      appNavigation.open("PromptConfirmationToSendCrypto", { ...next, feeChangeDisabled });
    } else if (form.state.isFeeFixed) {
      appNavigation.open("PromptConfirmationToSendCrypto", { ...next, feeChangeDisabled: true });
    } else {
      // Preselect the lowest fee. On the next screen, the user can switch to the recommended one with a single press.
      const { hasNoCommission, minFee } = form.state;
      appNavigation.open("PromptCommissionForSending", hasNoCommission ? next : { ...next, fee: minFee });
    }
  });
  const { save } = form;
  // Save the form when the user opens the scanner with the button in the header. Otherwise, the form would lose a typed
  // memo when the scanner fills in the address.
  useEffect(() => screen.navigation.addListener("blur", save), [screen.navigation, save]);
  return <LgSendScreen form={form} onCurrencyPress={() => appNavigation.open("PromptCryptoToSend")} />;
});
