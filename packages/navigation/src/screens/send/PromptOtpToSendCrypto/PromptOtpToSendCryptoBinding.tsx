/*
 * Shows the prompt for the code that confirms a withdrawal. All props from the hook go straight to
 * `SubmitOtpScreen`, including `isSending`. The window size only selects the layout, so confirming
 * works the same way in both.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { CARD, SubmitOtpScreen, SWITCH_SCREEN } from "../../../parts/SubmitOtp";
import { usePromptOtpToSendCrypto } from "./usePromptOtpToSendCrypto";

export const PromptOtpToSendCryptoBinding = observer(function PromptOtpToSendCryptoBinding(
  screen: ScreenProps<"PromptOtpToSendCrypto">,
) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  return (
    <SubmitOtpScreen
      {...usePromptOtpToSendCrypto(screen)}
      layout={useIsDimensions("lg") ? SWITCH_SCREEN : CARD}
      titleText={strings["sendCrypto.code.twoFa"]}
      backText={strings["screenTitle.confirmCode"]}
      onCancel={appNavigation.back}
    />
  );
});
