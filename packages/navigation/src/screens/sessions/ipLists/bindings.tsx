/*
 * Connects the phone's screens to the views for the IP lists. Each binding turns the route's
 * params into props and supplies the way back, so the views need not know how they were opened.
 * Forms write what is typed back to their own route. Questions are wrapped in a sheet, and the
 * code prompts all close in the same way.
 */
import { IpType } from "api";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type BottomSheetHandle, SendTwoFaSpinner } from "ui";
import { closeScreen, type PhoneScreenProps, QuestionSheet } from "../../../helpers";
import { closePrompt, useSecuritySteps } from "../../security/steps";
import { AddIpScreen } from "./AddIpScreen";
import { ClearAllowedListQuestion } from "./ClearAllowedListQuestion";
import { DeleteIpQuestion, getDeletionTitle } from "./DeleteIpQuestion";
import { IpListScreen } from "./IpListScreen";
import { IpModal } from "./IpModal";
import { AddIpCode, ClearAllowedListCode, DeleteIpCode, UpdateIpCode } from "./IpSettingsOtpCard";
import { useClearAllowedIpList } from "./ipChanges";
import { getIpList } from "./ipLists";

export function ListAllowedIpsBinding() {
  return <IpListScreen type={IpType.Allowed} />;
}

export function ListBlockedIpsBinding() {
  return <IpListScreen type={IpType.Blocked} />;
}

/**
 * `setParams` merges the typed values into the route's params and leaves the others, such as the
 * type, in place.
 */
export function PromptAddIpBinding({ navigation, route }: PhoneScreenProps<"PromptAddIp">) {
  return <AddIpScreen {...route.params} keep={(typed) => navigation.setParams(typed)} />;
}

export function PromptUpdateIpBinding({ navigation, route }: PhoneScreenProps<"PromptUpdateIp">) {
  return <IpModal {...route.params} keep={(typed) => navigation.setParams(typed)} />;
}

/**
 * Closing the sheet and answering no both run `close`, which names the list of the entry's type as
 * the place to return to.
 */
export const PromptToDeleteIpBinding = observer(function PromptToDeleteIpBinding(
  screen: PhoneScreenProps<"PromptToDeleteIp">,
) {
  const strings = useStrings();
  const { params } = screen.route;
  const close = () => closeScreen(screen, getIpList(params.type).screen);
  return (
    <QuestionSheet title={getDeletionTitle(strings, params)} onClose={close}>
      <DeleteIpQuestion {...params} onBack={close} />
    </QuestionSheet>
  );
});

/**
 * Unlike the deletion, this binding sends the change itself, because the sheet that holds the
 * question closes before the request ends. The hook and the spinner must therefore live outside
 * the sheet.
 */
export const PromptToClearAllowedListBinding = observer(function PromptToClearAllowedListBinding(
  screen: PhoneScreenProps<"PromptToClearAllowedList">,
) {
  const strings = useStrings();
  const steps = useSecuritySteps();
  const sheet = useRef<BottomSheetHandle>(null);
  const close = () => closeScreen(screen, "ListBlockedIp");
  // After confirming, there are three outcomes: a needed code replaces this prompt with the code
  // step, a completed change goes back to the blocked list, and a failure is reported in a flash
  // message. `close` runs at the end in each case.
  const { submit, isSending } = useClearAllowedIpList(
    () => steps.replace("PromptOtpToClearAllowedList"),
    () => steps.backTo("ListBlockedIp"),
    // What is hidden would still lie over the list.
    close,
  );
  return (
    <>
      <QuestionSheet ref={sheet} title={strings["cleanWhiteListModal.title"]} onClose={close}>
        <ClearAllowedListQuestion
          isSending={isSending}
          onConfirm={() => {
            // Hide the question first, then send. The spinner beside the sheet shows the progress
            // from here on.
            sheet.current?.close();
            void submit();
          }}
          onBack={close}
        />
      </QuestionSheet>
      <SendTwoFaSpinner visible={isSending} />
    </>
  );
});

/**
 * The params hold the complete entry, which the code view sends again together with the code.
 */
export function PromptOtpToAddIpBinding(screen: PhoneScreenProps<"PromptOtpToAddIp">) {
  return <AddIpCode {...screen.route.params} onBack={() => closePrompt(screen)} />;
}

export function PromptOtpToUpdateIpBinding(screen: PhoneScreenProps<"PromptOtpToUpdateIp">) {
  return <UpdateIpCode {...screen.route.params} onBack={() => closePrompt(screen)} />;
}

export function PromptOtpToDeleteIpBinding(screen: PhoneScreenProps<"PromptOtpToDeleteIp">) {
  return <DeleteIpCode {...screen.route.params} onBack={() => closePrompt(screen)} />;
}

/**
 * There are no params to pass on, since clearing concerns the whole list.
 */
export function PromptOtpToClearAllowedListBinding(screen: PhoneScreenProps<"PromptOtpToClearAllowedList">) {
  return <ClearAllowedListCode onBack={() => closePrompt(screen)} />;
}
