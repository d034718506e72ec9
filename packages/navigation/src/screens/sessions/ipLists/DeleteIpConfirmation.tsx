/*
 * Asks the user to confirm the deletion of one address and sends it by its id. The type picks the
 * texts and the list to return to; if a code is needed, the code step replaces this one and
 * receives only the id and type.
 */
import type { IpInfo } from "api";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { PromptStep, useAppNavigation } from "../../../appNavigation";
import { ConfirmationPrompt } from "../../../parts";
import { useDeleteIp } from "./ipListChanges";
import { getIpListConfig } from "./ipLists";

export const DeleteIpConfirmation = observer(function DeleteIpConfirmation({
  id,
  ip,
  type,
}: Pick<IpInfo, "id" | "ip" | "type">) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { screen, deleteTitle, deleteText } = getIpListConfig(type);
  const { submit, cancel, isSending } = useDeleteIp(
    () => appNavigation.replace("PromptOtpToDeleteIp", { id, type }),
    () => appNavigation.backTo(screen),
  );
  // The replacement is a function, so that a pattern such as `$&` in the inserted text is not
  // interpreted by `replace`.
  return (
    <PromptStep title={strings[deleteTitle].replace("{ipName}", () => ip)} onCloseStart={cancel}>
      <ConfirmationPrompt
        text={strings[deleteText].replace("{ipName}", () => ip)}
        yes={{ title: strings["deleteIpModal.confirm"], testID: "rem-submit-btn" }}
        no={{ title: strings["deleteIpModal.cancel"], testID: "rem-cancel-btn" }}
        isSending={isSending}
        onConfirm={() => void submit(id)}
        onBack={appNavigation.back}
      />
    </PromptStep>
  );
});
