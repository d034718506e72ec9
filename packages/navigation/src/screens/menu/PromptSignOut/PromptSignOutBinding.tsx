import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { BottomSheet } from "ui";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { PromptSignOutScreen } from "./PromptSignOutScreen";

export const PromptSignOutBinding = observer(function PromptSignOutBinding(
  screen: PhoneScreenProps<"PromptSignOut">,
) {
  const { authHelper } = useRoot();
  const cancel = () => closeScreen(screen);
  return (
    <BottomSheet onClose={cancel}>
      <PromptSignOutScreen
        // A refusal leaves the question. Who is out meets none of these screens again.
        onConfirm={() => void authHelper.signOut({ reason: "PromptSignOutBinding" })}
        onCancel={cancel}
      />
    </BottomSheet>
  );
});
