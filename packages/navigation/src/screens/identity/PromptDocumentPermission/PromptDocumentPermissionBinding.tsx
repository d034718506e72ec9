import { openPlatformSettings } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ChangeQuestion } from "../../../parts";
import { closeScreen, type PhoneScreenProps, QuestionSheet } from "../../../way";
import { useGetPermissionTexts } from "./useGetPermissionTexts";

/** Only the settings of the system help any more. */
export const PromptDocumentPermissionBinding = observer(function PromptDocumentPermissionBinding(
  screen: PhoneScreenProps<"PromptDocumentPermission">,
) {
  const strings = useStrings();
  const { title, text } = useGetPermissionTexts(screen.route.params?.permissionKind ?? "gallery");
  const close = () => closeScreen(screen);
  return (
    <QuestionSheet title={title} onClose={close}>
      <ChangeQuestion
        text={text}
        yes={{ title: strings["deleteIdentityUploadedDocument.permissions.actions.toSettings"] }}
        no={{ title: strings["deleteIdentityUploadedDocument.permissions.actions.cancel"] }}
        isSending={false}
        onConfirm={() => {
          openPlatformSettings();
          close();
        }}
        onBack={close}
      />
    </QuestionSheet>
  );
});
