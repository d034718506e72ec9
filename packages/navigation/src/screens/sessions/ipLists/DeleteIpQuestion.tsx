/*
 * Asks whether to delete one address and sends the deletion by its id. The title is built
 * separately, because the sheet or card around the question shows it, while the question shows the
 * text and the answers.
 */
import type { IpInfo } from "api";
import { type TextTable, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ChangeQuestion } from "../../../helpers";
import { useSecuritySteps } from "../../security/steps";
import { useDeleteIp } from "./ipChanges";
import { getIpList } from "./ipLists";

type Entry = Pick<IpInfo, "ip" | "type">;

/**
 * Only the first `{ipName}` is filled in. The function as replacement keeps `$` patterns in the
 * address literal.
 */
export function getDeletionTitle(strings: TextTable, { ip, type }: Entry): string {
  return strings[getIpList(type).deleteTitle].replace("{ipName}", () => ip);
}

interface Props extends Entry {
  id: string;
  yesTestId?: string;
  noTestId?: string;
  onBack: () => void;
}

/** Fills the phone's sheet and the wide card. */
export const DeleteIpQuestion = observer(function DeleteIpQuestion({
  id,
  ip,
  type,
  yesTestId,
  noTestId,
  onBack,
}: Props) {
  const strings = useStrings();
  const steps = useSecuritySteps();
  const { screen, deleteText } = getIpList(type);
  // The code step replaces the question, so that going back from it does not ask again.
  const { submit, isSending } = useDeleteIp(
    () => steps.replace("PromptOtpToDeleteIp", { id, type }),
    () => steps.backTo(screen),
  );
  return (
    <ChangeQuestion
      text={strings[deleteText].replace("{ipName}", () => ip)}
      yes={{ title: strings["deleteIpModal.confirm"], testID: yesTestId }}
      no={{ title: strings["deleteIpModal.cancel"], testID: noTestId }}
      isSending={isSending}
      onConfirm={() => void submit(id)}
      onBack={onBack}
    />
  );
});
