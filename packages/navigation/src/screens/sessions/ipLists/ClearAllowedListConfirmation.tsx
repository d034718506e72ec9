/*
 * Asks the user to confirm that the allowed list should be emptied, then sends the change. If a
 * code is needed, the code step replaces this prompt; once the change is done, navigation goes
 * back to the list of blocked addresses, where the warning opens this prompt.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type BottomSheetHandle, SendTwoFaSpinner, useIsDimensions } from "ui";
import { PromptStep, useAppNavigation } from "../../../appNavigation";
import { ConfirmationPrompt } from "../../../parts";
import { useClearAllowedIpList } from "./ipListChanges";

export const ClearAllowedListConfirmation = observer(function ClearAllowedListConfirmation() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const isWide = useIsDimensions("lg");
  const sheet = useRef<BottomSheetHandle>(null);
  const { submit, isSending } = useClearAllowedIpList(
    () => appNavigation.replace("PromptOtpToClearAllowedList"),
    () => appNavigation.backTo("ListBlockedIp"),
    // On the phone, leave this screen even if the change has failed. Once the sheet has closed, the screen is empty but
    // still covers the list.
    isWide ? undefined : appNavigation.back,
  );
  return (
    <>
      <PromptStep ref={sheet} title={strings["cleanWhiteListModal.title"]}>
        <ConfirmationPrompt
          yes={{ title: strings["cleanWhiteListModal.confirm"] }}
          no={{ title: strings["cleanWhiteListModal.cancel"] }}
          isSending={isSending}
          onConfirm={() => {
            // Close the sheet before sending, so that on the phone the spinner below takes its
            // place instead of competing with it. The optional call covers a ref that holds no
            // sheet.
            sheet.current?.close();
            void submit();
          }}
          onBack={appNavigation.back}
        />
      </PromptStep>
      {!isWide && <SendTwoFaSpinner visible={isSending} />}
    </>
  );
});
